using GameData;
using Package;

namespace Game;

/// <summary>The elements: for each a ring of six arts that lead to one another, and what the chosen one gives and takes.</summary>
public class ElementUI : UIBase<ElementUI>
{
    private const int Title = 110020;
    private const int elementSubTypeNum = 6;
    private const int TypeNames = 787300;
    private const int ArtNames = 787310;
    private const int FullText = 505062;
    private const int NeedsText = 787330;
    private const int NeedsLevelText = 505058;
    private const int RisenFX = 2206;
    private const string Nothing = "<color=white>0</color>";

    private static readonly string[] Rings = ["dadi_fazhen_quan", "huo_fazhen_quan", "bin_fazhen_quan", "dian_fazhen_quan"];

    private TabRow types = null!;
    private int lastType;
    private int lastSelectSubType = 1;

    private static ElementManager Manager => ElementManager.Instance;

    private int Type => types.Chosen + 1;

    public static string GetElementTypeTextFromID(int type) => Words.Of(TypeNames + (type is >= 1 and <= 4 ? type : 1));

    public static string GetSubElementTypeTextFromID(int subType) => Words.Of(ArtNames + (subType is >= 1 and <= elementSubTypeNum ? subType : 1));

    /// <summary>The same art of the same element again.</summary>
    public void ResetUI() => types.Choose(types.Chosen);

    public void ResetTypeUI(int type, int subType)
    {
        (lastType, lastSelectSubType) = (type, subType);
        types.Choose(type - 1);
    }

    protected override void InitUI()
    {
        base.InitUI();
        types = FindTabs("Type_", ShowType);
        for (var art = 1; art <= elementSubTypeNum; art++)
        {
            var chosen = art;
            SetText("TextTile" + art, GetSubElementTypeTextFromID(art));
            On("Element" + art, () => ResetSelectSubTypeUI(chosen));
        }
        On("BtnUpdate", Raise);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetElementChangedNty, () =>
        {
            ResetUI();
            CheckBadge();
        });
        Listen<int, int>(EventNames.ElementUpgrade, (type, subType) =>
        {
            if (isVisible && type == Type)
            {
                FXSpineManager.Instance.PlaySpine(RisenFX, FindTransform("Element" + subType), prefabName, 2001);
            }
        });
        Listen(EventNames.OnUpdateGoods, () =>
        {
            if (isVisible)
            {
                ResetUI();
                CheckBadge();
            }
        });
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        ResetUI();
        CheckBadge();
    }

    private void Raise()
    {
        if (ElementManager.Row(Type, lastSelectSubType, (Manager.Find(Type, lastSelectSubType)?.elemLv ?? 0) + 1) is { } next
            && ItemCost.CanPay(next.itemId.Zip(next.itemNum, static (item, count) => (item, (long)count))))
        {
            Manager.SendElementUpReq(Type, lastSelectSubType);
        }
    }

    private void CheckBadge()
    {
        foreach (var (type, canRaise) in Manager.CheckElementTypesCanUpdate())
        {
            ShowPart("Badge_" + type, canRaise);
        }
    }

    /// <summary>Another type begins with its first art. A way leads to each one that is open.</summary>
    private void ShowType(int index)
    {
        if (lastType != Type)
        {
            (lastType, lastSelectSubType) = (Type, 1);
        }
        ResourceManager.SetSprite(FindComponent<Image>("ImageLevelBG"), ResourceManager.GetIconSprite(Rings[index]));
        for (var art = 1; art <= elementSubTypeNum; art++)
        {
            var info = Manager.Find(Type, art);
            var isOpen = info is { upgradable: true } or { elemLv: > 0 };
            ResourceManager.SetSprite(FindComponent<Image>("ImageIcon" + art), ResourceManager.GetIconSprite(isOpen ? "yuansu_" + art : $"yuansu_{art}_1"));
            SetText("TextLevel" + art, isOpen ? "Lv." + info!.elemLv : "");
            if (art > 1)
            {
                ShowPart("Arrow" + (art - 1), isOpen);
            }
        }
        ResetSelectSubTypeUI(lastSelectSubType);
    }

    private void ResetSelectSubTypeUI(int subType)
    {
        lastSelectSubType = subType;
        for (var art = 1; art <= elementSubTypeNum; art++)
        {
            ShowPart("Select" + art, art == subType);
        }
        var info = Manager.Find(Type, subType) ?? new ElementInfo();
        var now = ElementManager.Row(Type, subType, info.elemLv);
        var next = ElementManager.Row(Type, subType, info.elemLv + 1);
        SetText("TextTitleName", GetSubElementTypeTextFromID(subType));
        SetText("TextTitleLV", "Lv." + info.elemLv);
        SetText("TextNowEffect", info.elemLv > 0 && now != null ? Fill(Words.Of(now.desc), "num", Gains(now)) : Words.Of(next?.desc3 ?? 0));
        SetText("TextUpgradeEffect", next is null ? Words.Of(FullText) : GetLvUpDes(next.desc2, Gains(now), Gains(next)));
        ShowCost(next ?? now, next != null);
        ShowPart("BtnUpdate", next != null && info.upgradable);
        ShowPart("Conditions", next is null || !info.upgradable);
        SetText("TextUpgradeCondition", next is null ? Words.Of(FullText) : GetUpgradeCondition(next));
    }

    private void ShowCost(YuanSuShuXing? row, bool isOn)
    {
        if (row is not { itemId: [var item, ..], itemNum: [var needed, ..] })
        {
            return;
        }
        var held = BackpackManager.Instance.OnGetGoodCount(item);
        FindComponent<ItemCell>("ImageCost").Show(item);
        SetText("TextCostNum", !isOn ? "0/0" : held < needed ? $"<color=red>{held}</color>/{needed}" : $"{held}/{needed}");
    }

    private static Attrs? Gains(YuanSuShuXing? row) => GameTables.Instance.Row<Attrs>(row?.attributeTemplateID ?? 0);

    private static string GetLvUpDes(int contentID, Attrs? now, Attrs? next)
    {
        var words = now is null ? Enumerable.Range(1, next?.attrs.Count ?? 0).Aggregate(Words.Of(contentID), static (text, i) => text.Replace($"{{num{i}}}", Nothing)) : Words.Of(contentID);
        return Fill(Fill(words, "num", now), "next", next);
    }

    /// <summary>Puts the values in the places {num1}, {num2} …</summary>
    private static string Fill(string words, string place, Attrs? gains)
    {
        for (var i = 0; i < gains?.attrs.Count; i++)
        {
            words = words.Replace($"{{{place}{i + 1}}}", $"<color=white>{AttrUtility.GetAttrValueDisplay(gains.attrs[i], gains.values[i])}</color>");
        }
        return words;
    }

    /// <summary>Those that are still missing.</summary>
    private static string GetUpgradeCondition(YuanSuShuXing next)
    {
        var before = next.preElementLmt.Select(static key => GameTables.Instance.Row<YuanSuShuXing>(key)).OfType<YuanSuShuXing>()
            .Where(static row => !(Manager.Find(row.type, row.subType)?.elemLv >= row.lv))
            .Select(static row => Words.Of(NeedsText).Replace("xxx1", GetSubElementTypeTextFromID(row.subType)).Replace("xxx2", row.lv.ToString()));
        var level = EntityWorld.Instance.EntSelf?.Lv < next.lvLmt ? [Words.Of(NeedsLevelText).Replace("xxx", next.lvLmt.ToString())] : Array.Empty<string>();
        return string.Join('\n', before.Concat(level));
    }
}
