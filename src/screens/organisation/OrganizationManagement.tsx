import { observer } from "mobx-react";
import { CustomButtonBorder, FootButtons } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";
import companyOrg from "./CompanyOrgStore";
import { CompanyLevel, ROOT_CRUMB } from "./pickers/CompanyLevel";

const readCount = () => companyOrg.getCUPApplyNum().catch(() => {});

/** One level of the company's departments, to add to it and change it; each level is a screen. */
function OrganizationManagement({ navigation, params }: ScreenProps<"OrganizationManagement">) {
  const { department, crumbs = [ROOT_CRUMB] } = params;
  const { companyId } = appStore;
  const { data, frame } = useFreshLoad(async () => {
    const { ids } = await CommonFetch.getManagerDeptIds("C_0100");
    companyOrg.pullCompany(companyId).catch(() => {});
    readCount();
    return ids.filter((id) => id !== null);
  });
  const manageDeptIds = data ?? [];

  const mayReview = !frame.loading && companyOrg.mayReview;
  useHeaderAction(
    navigation,
    mayReview ? "成员审核" : null,
    () => navigation.navigate("AuditApplyList"),
    { count: companyOrg.companyUPNum },
  );

  const id = department?.id;
  const isOwn = id !== undefined && manageDeptIds.includes(id);
  // Who looks after a part of the company says in which part something new belongs.
  const isAbove = id === "0" && manageDeptIds.length > 0 && !isOwn;
  const place = isAbove ? undefined : department;
  return (
    <TimeLoadingForPage {...frame}>
      <CompanyLevel
        companyId={companyId}
        deptId={id ?? manageDeptIds[0]}
        manageDeptIds={manageDeptIds}
        crumbs={crumbs}
        afterIcon="edit"
        openDepartment={(below) =>
          navigation.push("OrganizationManagement", {
            department: { id: below.id ?? "", name: below.name ?? "" },
            crumbs: [...crumbs, below.name ?? ""],
          })
        }
        pressStaff={(staff) => {
          const record = { companyId, id: staff.id ?? "" };
          navigation.navigate("CreateCompanyStaff", { staff: record, manageDeptIds });
        }}
      />
      {department && (
        <FootButtons>
          <CustomButtonBorder
            text="添加员工"
            onPress={() =>
              navigation.push("CreateCompanyStaff", { department: place, manageDeptIds })
            }
          />
          <CustomButtonBorder
            text="添加组织"
            onPress={() =>
              navigation.push("CreateCompanyDepartment", { parent: place, manageDeptIds })
            }
          />
          {!isOwn && id !== "0" && (
            <CustomButtonBorder
              text="编辑"
              onPress={() =>
                navigation.push("CreateCompanyDepartment", { deptId: id, manageDeptIds })
              }
            />
          )}
        </FootButtons>
      )}
    </TimeLoadingForPage>
  );
}

export default observer(OrganizationManagement);
