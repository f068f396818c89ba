using GameData;

namespace Game;

/// <summary>The talents as a sky of stars: each zone a level, with a line from what must be learned first.</summary>
public class RoleTalentUIView : UIBase<RoleTalentUIView>
{
    public const int LearnedFX = 3022;
    public const int RaisedFX = 3023;

    private const int Title = 140011;
    private const int ResetItemFX = 3024;
    private const int ResetFX = 3025;
    private const int PointsText = 530470;
    private const int LevelText = 530471;
    private const int BeforeText = 530472;
    private const int NoPointsText = 530467;
    private const int ResetTitle = 530468;
    private const int ResetText = 530469;
    private const int CostText = 719815;

    private ListPool zones = null!;
    private int resetEffect;

    private static RoleTalentManager Manager => RoleTalentManager.Instance;

    /// <summary>The talent that is explained.</summary>
    public int Selected { get; private set; }

    private IEnumerable<RoleTalentItem> Items => Enumerable.Range(0, zones.Items.Count).Select(zones.GetItemComponent<TalentLevelZone>).SelectMany(static zone => zone.Items);

    /// <summary>The whole tree.</summary>
    public void RefreshUI()
    {
        var tree = RoleTalentManager.ZoneToTalent;
        zones.Create(tree.Count, index => zones.GetItemComponent<TalentLevelZone>(index).RefreshTalents(tree[index]));
        RefreshTalentInfo(Selected > 0 ? Selected : tree.FirstOrDefault()?.First() ?? 0);
        SetText("PointNum", Words.Of(PointsText, Manager.TalentPoint));
        Enable("BtnReset", Manager.RoleTalentInfos.Count > 0);
    }

    public void RefreshTalentInfo(int cfgId)
    {
        Selected = cfgId;
        foreach (var item in Items)
        {
            item.Selected = item.Id == cfgId;
        }
        if (Manager.GetDataCurrent(cfgId) is not { } row)
        {
            return;
        }
        var (level, isHighest) = (Manager.GetLevel(cfgId), row.nextLv <= row.lv);
        SetText("InfoName", Words.Of(row.name));
        SetText("InfoLevel", $"{level}/{RoleTalentManager.GetMaxLevel(cfgId)}");
        SetText("InfoDescContent", Words.Of(row.desc));
        SetText("InfoNext", level == 0 || isHighest ? "" : Words.Of(RoleTalentManager.GetData(cfgId, row.nextLv)?.desc ?? 0));
        ShowPart("Next", level > 0 && !isHighest);
        SetText("ConditionLevel1", isHighest ? "" : GetConditions(row));
        ShowPart("Full", isHighest);
        ShowPart("BtnActivation", level == 0);
        ShowPart("BtnAdd", level > 0 && !isHighest);
        Enable("BtnActivation", Manager.IsUpgradeCan(row));
        Enable("BtnAdd", Manager.IsUpgradeCan(row));
        ShowItems(isHighest ? [] : [.. RoleTalentManager.ItemsOf(row)]);
    }

    public void Play(int talentId, int effect) => Items.FirstOrDefault(item => item.Id == talentId)?.Play(effect);

    public void PlayReset()
    {
        resetEffect = FXSpineManager.Instance.ReplaySpine(resetEffect, ResetFX, Transform, prefabName, 2001);
        foreach (var item in Items)
        {
            item.Play(ResetItemFX);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        zones = FindComponent<ListPool>("LevelZoneList");
        var raise = Single<Action<int>>(Raise); // one button takes the place of the other
        On("BtnActivation", () => raise(RoleTalentManager.SendRoleTalentActivate));
        On("BtnAdd", () => raise(RoleTalentManager.SendRoleTalentUpgrade));
        On("BtnReset", OnClickBtnReset);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        RefreshUI();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Selected = 0;
        FXSpineManager.Instance.DeleteSpine(resetEffect, false);
    }

    private string GetConditions(Talent row)
    {
        List<string> all = [Words.Of(LevelText, row.minRoleLv)];
        all.AddRange(row.preTalent.Select(before => Words.Of(BeforeText, Words.Of(RoleTalentManager.GetData(before.key, before.value)?.name ?? 0), before.value)));
        all.Add(Words.Of(CostText, RoleTalentManager.GetPointsFor(row)));
        return string.Join("\n", all);
    }

    private void ShowItems(List<Talent.ActivationPair> price)
    {
        for (var slot = 0; slot < 2; slot++)
        {
            var part = "TalentActivation" + (slot + 1);
            ShowPart(part, slot < price.Count);
            if (slot < price.Count)
            {
                FindComponent<TalentActivation>(part).SetItem(price[slot].key, price[slot].value);
            }
        }
    }

    private void Raise(Action<int> send)
    {
        if (Manager.GetDataCurrent(Selected) is { } row && RoleTalentManager.GetPointsFor(row) > Manager.TalentPoint)
        {
            Toast.Show(NoPointsText);
        }
        else
        {
            send(Selected);
        }
    }

    private static void OnClickBtnReset() => Dialog.Ask(Words.Of(ResetText, Manager.GetResetPrice()), RoleTalentManager.SendRoleTalentReset, title: ResetTitle);
}
