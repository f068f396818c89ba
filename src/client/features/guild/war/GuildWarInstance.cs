/*
 * Keeps what the server tells about the fight at a mine and shows it in the battle view. A message
 * may come while there is no view, so each handler first stores its values and then calls a
 * TryUpdate method, which shows nothing while the values or the view are missing. ShowPanels calls
 * the same methods once the view is there, which brings up what came early. The single instance
 * serves every fight, so ReleaseData has to set the values back to Unknown, or the next fight
 * would begin with those of the last.
 */
using GameData;
using Package;

namespace Game;

/// <summary>The fight at a mine. It goes on without the player as long as the guilds fight, so nobody wins or loses it.</summary>
public sealed class GuildWarInstance : BattleInstanceParent<GuildBattleWarResultNty>
{
    private const int MineTab = 515116;
    private const int ReportTab = 515117;

    private const int BuffIcon = 5619;
    private const int BuffDesc = 515121;
    private const int BuffTitle = 515122;
    private const int BuffName = 515123;

    /// <summary>Not told yet.</summary>
    private const int Unknown = -1;

    private MineAndReportUI? mineAndReportUI;
    private long progressOwnerID = Unknown;
    private int progressPercentage = Unknown;
    private int mineCD = Unknown;
    private int buffID = Unknown;

    private GuildWarInstance() => Type = InstanceType.GuildWar;

    public static GuildWarInstance Instance { get; } = new();

    public override void AddInstanceListeners()
    {
        Answer<GuildWarGrabProcessNty>(down =>
        {
            (progressOwnerID, progressPercentage) = (down.grabGuildId, down.grabProcess);
            TryUpdateOwnProgressUI();
        });
        Answer<GuildWarMultiRewardCountdownNty>(down =>
        {
            mineCD = down.countdownSec;
            TryUpdateDoubleTime();
        });
        Answer<GuildWarEnterDungeonNty>(down =>
        {
            buffID = down.buffId;
            TryUpdateBuff();
        });
    }

    public override void ReleaseData()
    {
        base.ReleaseData();
        (progressOwnerID, progressPercentage, mineCD, buffID) = (Unknown, Unknown, Unknown, Unknown);
    }

    /// <summary>Who is taking the mine, and how far he is.</summary>
    public void TryUpdateOwnProgressUI()
    {
        if (progressOwnerID == Unknown || progressPercentage == Unknown || BattleUI.Instance is not { } view)
        {
            return;
        }
        var war = GuildWarManager.Instance;
        view.ShowGuildWarMineState(true);
        // The progress comes in thousandths and is passed on as a fraction: 450 becomes 0.45.
        view.UpdateGuildWarMineState(
            war.GetCurBattleMineState(), war.MyGuildID, war.MyGuildName, war.EnemyGuildID, war.EnemyGuildName, progressOwnerID, progressPercentage * 0.001f);
    }

    // The others are no mates, though they may fight on the same side.

    public override void PlayerInitEnd(EntityPlayer player)
    {
    }

    public override void PlayerHpChange(EntityPlayer player)
    {
    }

    public override void PlayerHpLmtChange(EntityPlayer player)
    {
    }

    public override void GetInstanceResult(GuildBattleWarResultNty result)
    {
        // A result that arrives when the player is already in another kind of instance is ignored,
        // so that the AI there isn't stopped.
        if (InstanceManager.CurrentInstanceType == Type)
        {
            base.GetInstanceResult(result);
            InstanceManager.StopAllClientAI(true);
        }
    }

    /// <summary>Who still lies when the match ends keeps seeing how long.</summary>
    public override void OnGetInstanceResultHideUI()
    {
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        // Hidden here because OnGetInstanceResultHideUI leaves the battle view open when the
        // result comes.
        UIManagerControl.Instance.HideUI("BattleUI");
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        UIManagerControl.Instance.HideUI("BattleUI");
    }

    public override void ExitBattleField()
    {
        base.ExitBattleField();
        // There is nothing to hide if ShowPanels hasn't run or couldn't open the page.
        if (mineAndReportUI)
        {
            mineAndReportUI!.Show(false);
        }
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.BtnQuitAction = static () =>
        {
            // Ends the countdown of a fallen player before he leaves, so it doesn't go on outside
            // the fight.
            GuildWarManager.Instance.RemoveDieCountDown();
            GuildWarManager.Instance.SendLeaveGuildBattleReq(); // one can come back at any time
        };
        view.ShowGuildWarCityResouce(true);
        view.SetGuildWarCityResouceInfo(GuildWarManager.Instance.MyGuildWarResourceInfo, GuildWarManager.Instance.EnemyGuildWarResourceInfo);
        var slot = view.FindTransform("MineAndReportUISlot");
        // Kept in the field so that ExitBattleField can hide it. If the opened UI isn't a
        // MineAndReportUI, only the tabs are left out and the rest is still shown.
        mineAndReportUI = UIManagerControl.Instance.OpenUI("MineAndReportUI", slot) as MineAndReportUI;
        if (mineAndReportUI is { } pages)
        {
            view.ShowTopLeftTabs(
                true,
                new TopLeftTabData(Words.Of(MineTab), pages.ShowMine, slot.SceneObject),
                new TopLeftTabData(Words.Of(ReportTab), pages.ShowReport, slot.SceneObject));
        }
        // These three look for BattleUI.Instance and don't use the view passed in, so the instance
        // must already be set when ShowPanels is called.
        TryUpdateOwnProgressUI();
        TryUpdateDoubleTime();
        TryUpdateBuff();
    }

    private void TryUpdateDoubleTime()
    {
        // Only -1 means that nothing was told. A countdown of 0 is still passed on to the view.
        if (mineCD != Unknown)
        {
            BattleUI.Instance?.ShowGuildWarMineCD(true, mineCD);
        }
    }

    private void TryUpdateBuff()
    {
        // The lookup also covers Unknown: an id that has no row in the table brings no icon.
        if (GameTables.Instance.Row<Buff>(buffID) != null)
        {
            BattleUI.Instance?.ShowGuildWarBuff(true, BuffIcon, ShowBuff);
        }
    }

    private void ShowBuff()
    {
        // Looked up at the tap and not when the icon appears, so it describes the buff told last.
        // Only the first description is used, and a missing row or an empty list gives an empty
        // text.
        var effect = AttrUtility.GetAllStandardDesc(GameTables.Instance.Row<Buff>(buffID)?.targetPropId ?? 0).FirstOrDefault() ?? "";
        BattleBuffDetailUI.OpenView()?.SetData(BuffIcon, BuffTitle, BuffName, effect, BuffDesc);
    }
}
