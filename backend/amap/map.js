/**
 * A small town map that answers to the names of the map service's web interface, as far as the
 * app's pages use them: a map to drag, the picker of the place under its middle, and suggestions.
 */
(() => {
  // The service is found from the script's own address, so a script under /amap/web/ asks
  // /amap/service/. currentScript is set only while the script first runs, so it has to be read
  // here and not in a later callback.
  const service = new URL("../service/", document.currentScript.src);
  const ask = (path, query) =>
    fetch(`${new URL(path, service)}?${new URLSearchParams(query)}`).then((reply) => reply.json());

  // In degrees, and the same as BLOCK in places.ts, so each painted block holds one of the
  // service's places.
  const BLOCK = 0.005;
  /** In a degree of latitude. */
  const METRES = 111_320;
  // Takes both forms in which callers give a place: a pair with the longitude first, or an object
  // with lng and lat, which is passed through as it is.
  const toPoint = (place) => (Array.isArray(place) ? { lng: place[0], lat: place[1] } : place);

  class TownMap {
    constructor(container, { zoom = 15, center = [121.4737, 31.2304] } = {}) {
      this.element = typeof container === "string" ? document.getElementById(container) : container;
      this.centre = toPoint(center);
      this.zoom = zoom;
      // Degrees of longitude in one pixel, with the world 256 pixels wide at zoom 0 and doubling
      // at each level. At zoom 15 this is about 0.0000429, which makes a block some 117 pixels
      // wide.
      this.perPixel = 360 / (256 * 2 ** zoom);
      this.places = [];
      this.overlays = [];
      this.handlers = [];
      this.canvas = document.createElement("canvas");
      this.canvas.style.cssText = "width:100%;height:100%;display:block;touch-action:none";
      this.element.append(this.canvas);
      this.canvas.addEventListener("pointerdown", (event) => this.drag(event));
      // The observer also reports when it starts on an element that has a size, and that gives the
      // first painting.
      new ResizeObserver(() => this.draw()).observe(this.element);
    }

    on(name, run) {
      this.handlers.push({ name, run });
    }
    tell(name) {
      for (const handler of this.handlers) if (handler.name === name) handler.run();
    }

    getZoom() {
      return this.zoom;
    }
    getCenter() {
      return this.centre;
    }
    setCenter(place) {
      this.centre = toPoint(place);
      this.draw();
      // Listeners are told last, when the new centre is already in place for them to read.
      this.tell("moveend");
    }
    panTo(place) {
      this.setCenter(place);
    }

    /**
     * A degree of latitude takes more pixels than one of longitude, by 1/cos of the latitude. At
     * 31.23 degrees the cosine is about 0.855, so a block 117 pixels wide is about 136 high.
     */
    get latPerPixel() {
      return this.perPixel * Math.cos((this.centre.lat / 180) * Math.PI);
    }

    drag(down) {
      let { clientX, clientY } = down;
      let moved = false;
      const move = (event) => {
        // Told at the first movement and not at the press, so a mere tap causes neither dragstart
        // nor moveend.
        if (!moved) this.tell("dragstart");
        moved = true;
        // Each movement makes a new object and never changes the old one. The picker compares
        // centres by identity to see whether the map has moved since it asked.
        this.centre = {
          lng: this.centre.lng - (event.clientX - clientX) * this.perPixel,
          lat: this.centre.lat + (event.clientY - clientY) * this.latPerPixel,
        };
        ({ clientX, clientY } = event);
        this.draw();
      };
      const end = () => {
        removeEventListener("pointermove", move);
        if (moved) this.tell("moveend");
      };
      // The listeners sit on the window, so a drag goes on when the pointer leaves the canvas.
      // They last for one drag: end removes the first, and the second goes by itself.
      addEventListener("pointermove", move);
      addEventListener("pointerup", end, { once: true });
    }

    draw() {
      const { clientWidth: width, clientHeight: height } = this.element;
      const { canvas, centre, perPixel, latPerPixel } = this;
      // Setting the size also clears the canvas and resets its transform, so the scaling below
      // does not add up from one painting to the next.
      canvas.width = width * devicePixelRatio;
      canvas.height = height * devicePixelRatio;
      const pen = canvas.getContext("2d");
      pen.scale(devicePixelRatio, devicePixelRatio);
      const x = (lng) => width / 2 + (lng - centre.lng) / perPixel;
      const y = (lat) => height / 2 - (lat - centre.lat) / latPerPixel;
      // Blocks from the middle to the edge, and one more for the part of a block at the rim. A map
      // 375 pixels wide at zoom 15 gives 2 + 1 = 3, so seven columns are painted.
      const across = Math.ceil(((width / 2) * perPixel) / BLOCK) + 1;
      const up = Math.ceil(((height / 2) * latPerPixel) / BLOCK) + 1;
      const column = Math.floor(centre.lng / BLOCK);
      const row = Math.floor(centre.lat / BLOCK);
      pen.fillStyle = "#FFFFFF";
      pen.fillRect(0, 0, width, height);
      for (let i = column - across; i <= column + across; i += 1) {
        for (let j = row - up; j <= row + up; j += 1) {
          // The space left free on each side of a block makes the streets: 5 pixels around every
          // fourth column, 2.5 around the others.
          const gap = (i % 4 === 0 ? 10 : 5) / 2;
          // The colour depends only on the block's numbers, so parks and water stay where they are
          // while the map is dragged.
          const kind = (i * 7 + j * 3) % 11;
          pen.fillStyle = kind === 0 ? "#D5EBC8" : kind === 5 ? "#CFE5F7" : "#F1EFEA";
          const side = BLOCK / perPixel - 2 * gap;
          const depth = BLOCK / latPerPixel - 2 * gap;
          // The rectangle is painted downwards from its northern edge, which is that of row j + 1.
          pen.fillRect(x(i * BLOCK) + gap, y((j + 1) * BLOCK) + gap, side, depth);
        }
      }
      pen.font = "11px system-ui, sans-serif";
      pen.textAlign = "center";
      for (const { name, location } of this.places) {
        pen.fillStyle = "#8AA4BD";
        pen.beginPath();
        pen.arc(x(location.lng), y(location.lat), 3, 0, 7);
        pen.fill();
        pen.fillStyle = "#66727F";
        pen.fillText(name, x(location.lng), y(location.lat) + 15);
      }
      for (const { center, radius, position } of this.overlays) {
        const { lng, lat } = toPoint(center ?? position);
        pen.beginPath();
        // An overlay with a center is a circle, whose radius goes from metres to degrees to
        // pixels: 500 metres at zoom 15 near Shanghai are about 122 pixels. Without one it is a
        // marker, a fixed 7 pixels. The end angle of 7 exceeds a full turn, so the arc closes.
        pen.arc(x(lng), y(lat), center ? radius / METRES / latPerPixel : 7, 0, 7);
        pen.fillStyle = center ? "rgba(53, 178, 255, 0.15)" : "#35B2FF";
        pen.strokeStyle = center ? "#35B2FF" : "#FFFFFF";
        pen.lineWidth = center ? 1 : 3;
        pen.fill();
        pen.stroke();
      }
    }
  }

  /** A circle or a marker. */
  class Overlay {
    constructor({ map, ...look }) {
      map.overlays.push(look);
      map.draw();
    }
  }

  /** Says what lies under the middle of the map whenever that comes to rest. */
  class PositionPicker {
    constructor({ map }) {
      this.map = map;
      this.handlers = {};
      const pin = document.createElement("div");
      pin.style.cssText =
        "position:absolute;left:50%;top:50%;width:18px;height:18px;margin:-26px 0 0 -9px;" +
        "border-radius:50% 50% 50% 0;transform:rotate(-45deg);background:#F96452;pointer-events:none";
      // The pin is placed absolutely, so the map's element has to be its frame of reference for
      // 50% to mean the middle of the map.
      map.element.style.position = "relative";
      map.element.append(pin);
    }
    on(name, run) {
      // One handler for each name, and a later one replaces it, unlike the map, which keeps them
      // all.
      this.handlers[name] = run;
    }
    start() {
      // The map has no way to remove a listener, so it is added once, and isRunning turns it on
      // and off. Starting again after a stop therefore does not ask twice for each move.
      if (!this.isListening) this.map.on("moveend", () => this.isRunning && this.locate());
      this.isListening = true;
      this.isRunning = true;
      this.locate();
    }
    stop() {
      this.isRunning = false;
    }
    async locate() {
      const position = this.map.getCenter();
      try {
        const query = { location: `${position.lng},${position.lat}` };
        const { regeocode } = await ask("v3/geocode/regeo", query);
        // The map may have moved while the answer was on its way. An answer for an old centre is
        // dropped, as the later move asks for itself.
        if (position !== this.map.getCenter()) return;
        this.map.places = regeocode.pois;
        this.map.draw();
        const address = regeocode.formatted_address;
        this.handlers.success?.({
          regeocode: { ...regeocode, formattedAddress: address },
          position,
          address,
        });
      } catch {
        this.handlers.fail?.({});
      }
    }
  }

  class Autocomplete {
    async search(keywords, done) {
      try {
        const { tips } = await ask("v3/assistant/inputtips", { keywords });
        // No match and a failed request are reported with different words, so the page can tell
        // them apart.
        done(tips.length ? "complete" : "no_data", { tips });
      } catch {
        done("error", {});
      }
    }
  }

  window.AMap = { Map: TownMap, Autocomplete, Circle: Overlay, Marker: Overlay };
  // Whatever widget is asked for, the picker is handed over, and at once.
  window.AMapUI = { loadUI: (_, ready) => ready(PositionPicker) };
})();
