using GameData;

namespace Game;

/// <summary>The runes of all skills: which is embedded, what each does, and how it gets better. Before one is chosen its skill is explained.</summary>
public class SkillRuneUI : UIBase<SkillRuneUI>
{
    private const int Title = 140010;
    private const int CoolDownText = 530507;
    private const int DamageText = 530508;
    private const int BonusText = 530509;
    private const int MaxText = 719814;

    private ChoiceList<SkillRuneBtnItem, int> skills = null!;
    private ChoiceList<SkillRuneStoneItem, Runes_basic> stones = null!;

    /// <summary>The next try is to be likelier.</summary>
    private bool isProtected;

    private static SkillRuneManager Manager => SkillRuneManager.Instance;

    private int Skill => skills.Chosen;

    protected override void InitUI()
    {
        base.InitUI();
        stones = new(FindComponent<ListPool>("RuneStones"), static (item, row) => item.UpdateUI(row), _ => ShowStone());
        skills = new(FindComponent<ListPool>("Grid"), static (item, skill) => item.UpdateSkillItem(skill), ShowSkill);
        On("RuneStoneEmbedBtn", () => Manager.SendEmbedRunedStoneReq(Skill, stones.Chosen?.id ?? 0));
        On("AddProtectBtn", OnClickAddProtectBtn);
        OnSingle("RuneStoneUpgradeBtn", OnClickUpgradeRuneStoneBtn);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnRuneStoneChangedNty, Refresh);
        Listen(EventNames.OnUpdateGoods, ShowStone);
        Listen<int>(EventNames.OnRuneStoneEmbedRes, _ => Refresh());
        Listen<int>(EventNames.OnRunedStoneUpgradeRes, _ => Refresh());
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        isProtected = false;
        Refresh();
    }

    private void Refresh()
    {
        var all = Manager.SkillRuneInfoDic.Keys.ToList();
        ShowPart("RuneStonePanel", all.Count > 0);
        ShowPart("Detail", all.Count > 0);
        if (all.Count == 0)
        {
            return;
        }
        var stone = stones.Chosen?.id;
        skills.Show(all, all.IndexOf(Skill));
        var rows = SkillRuneManager.GetRuneInfoDataBySkillID(Skill);
        if (rows.FindIndex(row => row.id == stone) is >= 0 and var place)
        {
            stones.Show(rows, place);
        }
    }

    private void ShowSkill(int skill)
    {
        var row = GameTables.Instance.Row<Skill>(skill);
        SetText("txtName", Words.Of(row?.name ?? 0));
        SetText("txFuwen", Words.Of(BonusText, Manager.GetEmbedRuneStoneAddAttrToSkill(skill) / 10f));
        stones.ShowOpen(SkillRuneManager.GetRuneInfoDataBySkillID(skill));
        ShowDetail(false);
        SetText("RuneStoneNameText", Words.Of(row?.name ?? 0));
        SetText("DownDesc", Words.Of(row?.describeId ?? 0));
        SetText("txCD", Words.Of(CoolDownText, (row?.cd ?? 0) / 1000f));
        SetText("txBaseDamage", SkillUIManager.Instance.GetSkillUpgradeCfgDataByID(skill) is { } level ? Words.Of(DamageText, MathF.Round(level.skillDate1 * 100)) : "");
    }

    /// <summary>Of a stone, or of the skill itself.</summary>
    private void ShowDetail(bool isStone)
    {
        ShowPart("SkillBaseAttr", !isStone);
        ShowPart("SkillRunesAttrs", isStone);
        ShowPart("RuneStoneUpgradeFull", false);
    }

    private void ShowStone()
    {
        if (stones.Chosen is not { } row)
        {
            return;
        }
        var (isThere, isRising) = (Manager.CheckRuneStoneIsUnLock(row.id), Manager.CheckRuneStoneCanUpgrade(row.id));
        var now = Manager.GetRunesCfgData(row.id);
        ShowDetail(true);
        SetText("RuneStoneNameText", Words.Of(row.name));
        SetText("DownDesc", Words.Of(now?.desc ?? 0));
        SetText("RuneStoneLockLVText", isThere ? "" : SkillRuneManager.GetLockTip(row));
        SetText("TextAttr1ValueNow", $"{SkillRuneManager.GetAddAttr(now) / 10f}%");
        SetText("TextAttr1ValueAfter", Manager.GetNextRunesCfgData(row.id) is { } next ? $"{SkillRuneManager.GetAddAttr(next) / 10f}%" : Words.Of(MaxText));
        ShowPart("RuneStoneEmbedBtn", isThere && !Manager.CheckRuneStoneIDIsEmbed(row.id, Skill));
        ShowPart("haveEmbed", isThere && Manager.CheckRuneStoneIDIsEmbed(row.id, Skill));
        ShowPart("RuneStoneUpgradeFull", isThere && !isRising);
        ShowPart("CanUpgradeRoot", isRising);
        if (isRising && now != null)
        {
            ShowPrice(now);
        }
    }

    private void ShowPrice(Runes now)
    {
        ShowItem("GoldIcon", "GoldNum", now.materials);
        isProtected &= Has(now.protect);
        ShowItem("ProtectStoneIcon", "ProtectStoneName", [now.protect.FirstOrDefault(), 1]);
        ShowPart("AddProtectBtnOn", isProtected);
        var chance = Math.Min(100, now.successRate + (isProtected ? now.protect[1] : 0));
        SetText("RuneStoneUpgradeRatioText", $"{chance}%");
        FindComponent<Image>("jindutiaoSuccess").FillAmount = chance / 100f;
    }

    private void ShowItem(string icon, string text, List<int> price)
    {
        if (price is [var item, var count, ..])
        {
            var owned = BackpackManager.Instance.OnGetGoodCount(item);
            ResourceManager.SetSprite(FindComponent<Image>(icon), GameDataUtils.GetItemIcon(item));
            SetText(text, owned < count ? $"<color=#d64a3a>{owned}</color> / {count}" : $"{owned} / {count}");
        }
    }

    private static bool Has(List<int> protect) => protect is [var item, ..] && BackpackManager.Instance.OnGetGoodCount(item) > 0;

    private void OnClickAddProtectBtn()
    {
        if (stones.Chosen is { } row && Manager.GetRunesCfgData(row.id) is { } now)
        {
            if (!Has(now.protect))
            {
                LinkNavigationManager.ItemNotEnoughToLink(now.protect.FirstOrDefault(), true, null, true);
                return;
            }
            isProtected = !isProtected;
            ShowPrice(now);
        }
    }

    private void OnClickUpgradeRuneStoneBtn()
    {
        if (stones.Chosen is not { } row || Manager.GetRunesCfgData(row.id) is not { materials: [var item, var count, ..] } now)
        {
            return;
        }
        if (!ItemCost.CanPay((item, count)))
        {
            return;
        }
        Manager.SendUpgradeRunedStoneReq(Skill, row.id, isProtected ? now.protect[0] : 0);
    }
}
