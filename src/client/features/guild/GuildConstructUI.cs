using Package;

namespace Game;

/// <summary>What members give to their guild every day, and what comes of it.</summary>
public class GuildConstructUI : UIBase<GuildConstructUI>
{
    private const int QuestionTitle = 530307;

    private int costDiamondNum;

    private static GuildManager Guild => GuildManager.Instance;

    private static int Left => Math.Max(0, GuildManager.GuildDonateTotalTimes - (Guild.MyGuildnfo?.builtedCount ?? 0));

    protected override void InitUI()
    {
        base.InitUI();
        costDiamondNum = (int)GuildManager.NumberOf("Donate");
        var rewards = GuildManager.NumbersOf("DonateReward");
        SetText("rewardNum1", $"+{rewards.ElementAtOrDefault(0)}");
        SetText("rewardNum2", $"+{rewards.ElementAtOrDefault(1)}");
        SetText("CostNum", $"{costDiamondNum}");
        On("BtnContribution", OnClickContribution);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGuildBuildRes, UpdateDataUI);
        Listen(EventNames.OnDissolveGuildRes, Close);
    }

    protected override void UpdateDataUI()
    {
        SetText("remainDonateTimesText", $"{Left}");
        SetText("guildAttribution", $"{Guild.MyMemberInfo?.contribution ?? 0}");
    }

    private void OnClickContribution()
    {
        if (Left == 0)
        {
            UIManagerControl.Instance.ShowToastText(GuildManager.GetTipContentByKey("BuildWord"));
            return;
        }
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Words.Of(QuestionTitle), string.Format(GuildManager.GetTipContentByKey("UiWord"), costDiamondNum), null, static () => Guild.SendGuildBuildReq(GuildBuildType.GBT.GUILD_DONATE));
    }
}
