using GameData;

namespace Game;

/// <summary>A boss that can be called: a press calls it, the gift beside it shows what it may leave.</summary>
public class GuildBossItem : BaseUIBehaviour
{
    internal const string StepDigits = "shuzi_jie_";

    private const int NoRightText = 515087;
    private const int IsThereText = 530292;
    private const int CallRestText = 506070;
    private const int PoorText = 515086;
    private const int CallQuestion = 515088;
    private const int NoCallsText = 530293;

    private JunTuanBOSSMoXing guildBossCfgData;
    private int callCostNum;
    private string callBossName = "";

    private static GuildBossManager Manager => GuildBossManager.Instance;

    public void UpdateBossItemData(JunTuanBOSSMoXing row)
    {
        guildBossCfgData = row;
        callBossName = GameTables.Instance.Row<Monster>(row.bossId) is { } kind ? Words.Of(kind.name) : "";
        SetText("BossName", callBossName);
        var (tens, units) = Math.DivRem(row.rank, 10);
        ResourceManager.SetIconSprite(FindComponent<Image>("BossStepImgNum"), StepDigits + units);
        ShowPart("BossStepImgNum_1", tens > 0);
        if (tens > 0)
        {
            ResourceManager.SetIconSprite(FindComponent<Image>("BossStepImgNum_1"), StepDigits + tens);
        }
        ResourceManager.SetIconSprite(FindComponent<Image>("BossIcon"), row.picture);
        (var callCostItemID, callCostNum) = Manager.GetCallCost();
        if (callCostItemID > 0)
        {
            ResourceManager.SetSprite(FindComponent<Image>("CostIconImg"), GameDataUtils.GetItemIcon(callCostItemID));
        }
        var price = $"x{callCostNum}";
        SetText("CostText", MoneyType.GetNum(MoneyType.GuildFund) < callCostNum ? TextColorMgr.GetColorByID(price, TextColorMgr.RGB.Red) : price);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("CallBtn", OnClickCallBoss);
        On("BgGift", OnClickSeeReward);
    }

    private void OnClickCallBoss()
    {
        var info = Manager.GuildBossActivityInfo;
        string? refusal =
            !GuildManager.Instance.CheckMemberHasPrivilege(GuildPrivilegeState.OpenGuildBoss) ? Words.Of(NoRightText)
            : info is { IsChallenging: true } ? Words.Of(IsThereText)
            : Manager.GetCanCallBossCD() is > 0 and var rest ? Words.Of(CallRestText) + TimeConverter.GetTime(rest, TimeFormat.HHMMSS)
            : GuildManager.Instance.MyGuildnfo is { } guild && guild.guildFund < callCostNum ? Words.Of(PoorText)
            : info is not { RemainCallBossTimes: > 0 } ? Words.Of(NoCallsText)
            : null;
        if (refusal != null)
        {
            Toast.Show(refusal);
            return;
        }
        Dialog.Ask(
            Words.Of(CallQuestion, guildBossCfgData.rank, callBossName, callCostNum),
            () => Manager.SendCallGuildBossReq(guildBossCfgData.bossId));
    }

    private void OnClickSeeReward() => GuildBossUI.ShowRewards(DropUtil.GetDropGoodsByDropID(guildBossCfgData.rewardShow));
}
