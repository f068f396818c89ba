using Package;

namespace Game;

/// <summary>What members do for their guild every day, and what comes of it.</summary>
public class GuildConstructUI : UIBase<GuildConstructUI>
{
    private const int DonateTitle = 530307;
    private const int TakeLabel = 530303;
    private const int BusyLabel = 530302;

    private int costDiamondNum;

    private static GuildManager Guild => GuildManager.Instance;

    private static int DonationsLeft => Math.Max(0, GuildManager.GuildDonateTotalTimes - (Guild.MyGuildnfo?.builtedCount ?? 0));

    private static int TasksLeft => Math.Max(0, GuildManager.GuildTaskTotalTimes - (Guild.MyGuildnfo?.taskedCount ?? 0));

    private static bool IsBusy => MainTaskManager.Instance is { GuildTaskTimes: > 0 } or { GuildTaskId: > 0 };

    protected override void InitUI()
    {
        base.InitUI();
        costDiamondNum = GuildManager.NumberOf("Donate");
        SetText("CostNum", $"{costDiamondNum}");
        ShowRewards("DonateReward", "Donate");
        ShowRewards("TaskReward", "Task");
        On("BtnContribution", OnClickContribution);
        On("BtnAccept", OnClickAccept);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGuildBuildRes, UpdateDataUI);
        Listen(EventNames.OnGuildInfoNty, UpdateDataUI); // with the day both counts begin anew
        Listen(EventNames.UpdateGuildInfo, UpdateDataUI);
        Listen(EventNames.OnDissolveGuildRes, Close);
    }

    protected override void UpdateDataUI()
    {
        SetText("DonateLeft", $"{DonationsLeft}");
        SetText("TaskLeft", $"{TasksLeft}");
        SetText("guildAttribution", $"{Guild.MyMemberInfo?.contribution ?? 0}");
        SetText("BtnAcceptName", Words.Of(IsBusy ? BusyLabel : TakeLabel));
    }

    private void ShowRewards(string setting, string way)
    {
        var rewards = GuildManager.NumbersOf(setting);
        SetText(way + "Reward1", $"+{rewards.ElementAtOrDefault(0)}");
        SetText(way + "Reward2", $"+{rewards.ElementAtOrDefault(1)}");
    }

    private void OnClickContribution()
    {
        if (DonationsLeft == 0)
        {
            Toast.Show(GuildManager.GetTipContentByKey("BuildWord"));
            return;
        }
        Dialog.Ask(
            string.Format(GuildManager.GetTipContentByKey("UiWord"), costDiamondNum),
            static () => Guild.SendGuildBuildReq(GuildBuildType.GBT.GUILD_DONATE),
            title: DonateTitle);
    }

    private static void OnClickAccept()
    {
        if (IsBusy)
        {
            Dialog.Tell(GuildManager.GetTipContentByKey("ExecuteWord"));
        }
        else
        {
            Guild.TakeTask();
        }
    }
}
