/*
 * Shows one applicant in a row of the application list and sends the player's answer.
 * GuildApplicationUI fills it through RefreshUI, and both buttons go through Answer, which differs
 * just in the call it is given.
 */
using Package;

namespace Game;

/// <summary>Somebody who wants to be let in. He goes from the list when the server has heard.</summary>
public class GuildApplicationItem : BaseUIBehaviour
{
    private ApplicantInfo? applicationInfo;

    public void RefreshUI(ApplicantInfo applicant)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        applicationInfo = applicant;
        SetText("name", applicant.name);
        SetText("level", $"Lv.{applicant.lv}");
        SetText("fighting", $"{applicant.fighting}");
        FindComponent<VipMark>("Vip").Show(applicant.vipLv);
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), UIUtils.GetRoleSmallIcon(applicant.career));
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BtnAccept", () => Answer(GuildManager.Instance.SendAcceptGuildApplicant));
        OnSingle("BtnRefuse", () => Answer(GuildManager.Instance.SendRefuseGuildApplicant));
    }

    private void Answer(Action<List<long>> send)
    {
        // Read at the press, so a row that was filled again answers for its latest applicant, and
        // one not yet filled sends nothing.
        if (applicationInfo is { } applicant)
        {
            send([applicant.roleId]);
        }
    }
}
