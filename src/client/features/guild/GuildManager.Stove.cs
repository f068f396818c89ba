using Package;

namespace Game;

/// <summary>What the player has the guild's stove do. Its window shows what comes of it.</summary>
public partial class GuildManager
{
    private const int BuildingText = 530062;
    private const int SmeltedTitle = 530069;
    private const int MadeFX = 4201;
    private const int MadeRaysFX = 4202;
    private const int MadeEndFX = 4203;
    private const int MadeDepth = 3001;
    private const float MadeHeight = 200;
    private const uint MadeTime = 2000;

    private EquipSmeltInfoPush? mEquipSmeltInfoPush;
    private uint mBuildSuccessDelayId;
    private int mBuildSuccessFXId1;
    private int mBuildSuccessFXId2;

    /// <summary>A piece is being made: no second one until the server has answered.</summary>
    public static bool IsBuildEquipWaitting => IsUnderWay<BuildEquipReq>();

    /// <summary>What the player's pieces have brought the guild today.</summary>
    public int GetEquipSmeltDayFund() => mEquipSmeltInfoPush?.dayFund ?? 0;

    /// <summary>How many pieces he has had made today.</summary>
    public int GetEquipBuildDayTimes() => mEquipSmeltInfoPush?.dayBuildTimes ?? 0;

    public void SendSmeltEquip(List<DecomposeEquipInfo> infos)
    {
        VitalSend(new SmeltEquipReq { equipInfo = { infos } });
    }

    public void SendBuildEquip(int position)
    {
        if (IsBuildEquipWaitting)
        {
            Toast.Show(BuildingText);
            return;
        }
        VitalSend(new BuildEquipReq { position = position });
    }

    /// <summary>Light and a word over the new piece. It doesn't begin again while it lasts.</summary>
    public void PlaySpine4BuildSuccess()
    {
        if (mBuildSuccessDelayId == 0)
        {
            mBuildSuccessFXId1 = PlayMade(MadeFX, MadeDepth + 1);
            mBuildSuccessFXId2 = PlayMade(MadeRaysFX, MadeDepth);
            mBuildSuccessDelayId = TimerHeap.AddTimer(MadeTime, 0, CloseBuildSuccessSpine);
        }
    }

    public void CloseBuildSuccessSpine()
    {
        if (mBuildSuccessDelayId == 0)
        {
            return;
        }
        TimerHeap.DelTimer(mBuildSuccessDelayId);
        mBuildSuccessDelayId = 0;
        FXSpineManager.Instance.DeleteSpine(mBuildSuccessFXId1, true);
        FXSpineManager.Instance.DeleteSpine(mBuildSuccessFXId2, true);
        if (UIManagerControl.Instance.IsOpen("GuildStoveUI"))
        {
            PlayMade(MadeEndFX, MadeDepth);
        }
    }

    private static int PlayMade(int effect, int depth) =>
        FXSpineManager.Instance.PlaySpine(effect, UINodesManager.MiddleUIRoot, "", depth, yOffset: MadeHeight);

    private void AddStoveListener()
    {
        Answer<EquipSmeltInfoPush>(down =>
        {
            mEquipSmeltInfoPush = down;
            EventDispatcher.Broadcast(EventNames.UpdateGuildInfo);
        });
        Answer<SmeltEquipRes>(static down =>
        {
            EquipmentManager.Instance.RemoveEquipIds(down.equipIds);
            if (UIManagerControl.Instance.IsOpen("GuildStoveUI"))
            {
                GuildStoveUIViewModel.Instance.RefreshUI();
                GuildStoveUI.Instance!.PlaySpineSmelt(() => RewardUI.OpenRewardUI(down.itemInfo, title: Words.Of(SmeltedTitle)));
            }
        });
        Answer<BuildEquipRes>(down =>
        {
            if (UIManagerControl.Instance.IsOpen("GuildStoveUI"))
            {
                GuildStoveUIViewModel.Instance.RefreshUI();
                GuildStoveUI.Instance!.PlaySpineBuild(() => ShowMade(down.equipId));
            }
        });
    }

    private void ShowMade(long equipId)
    {
        PlaySpine4BuildSuccess();
        EquipDetailedPopUI.OpenView()?.SetBuildSuccess(equipId);
    }

    private void ReleaseStove()
    {
        CloseBuildSuccessSpine();
        mEquipSmeltInfoPush = null;
    }
}
