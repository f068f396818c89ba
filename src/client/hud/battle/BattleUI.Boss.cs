namespace Game;

// The boss: his points are cut into layers of about 10000, of which the bar shows one over the colour of the next.
public partial class BattleUI
{
    private const int LayerHp = 10000;

    /// <summary>Who has less has one layer, however much it is.</summary>
    private const int LeastForLayers = 15000;

    private const int LastColour = 5;
    private const int WeakFx = 202;
    private const int WeakEndFx = 309;

    private readonly List<Action<long, long>> bossHpChangeUIAction = [];
    private SceneObject Boss;
    private Image BossHead;
    private Text BossLv;
    private Text BossName;
    private Image BossBloodDown;
    private Image BossBloodUp;
    private Text BossBloodText;
    private Transform BossBloodBarNumListIcon;
    private Image BossTired;
    private bool isBossWeak;
    private int bossWeakFxID;

    /// <summary>How many layers the digits show.</summary>
    private int numOfTabCountCache = -1;

    private static bool IsBossHere => Fight is { HasSetBoss: true, BossDead: false };

    public void ShowBoss(bool isShow) => Utils.SetTransformZOn(Boss.Transform, isShow);

    public void SetBossHead(int icon) => ResourceManager.SetSprite(BossHead, GameDataUtils.GetIcon(icon));

    public void SetBossName(string name) => BossName.Content = name;

    public void SetBossLevel(int level) => BossLv.Content = level.ToString();

    public void SetBossHp(long curHp, long curHpLmt)
    {
        (curHp, curHpLmt) = (Math.Max(curHp, 0), Math.Max(curHpLmt, 0));
        BossBloodText.Content = $"{curHp}/{curHpLmt}";
        var (layers, share) = FindLayer(curHp, curHpLmt);
        BossBloodUp.FillAmount = share switch { > 0.99 => 1, < 0.01 => 0, _ => (float)share };
        if (layers != numOfTabCountCache)
        {
            numOfTabCountCache = layers;
            ShowLayerColours(layers);
            UIUtils.ShowImageText(BossBloodBarNumListIcon, layers, "new_zd_qixuetanzi_");
        }
        UpdateBossHpChangeUI(curHp, curHpLmt);
    }

    /// <summary>What he has left before he staggers.</summary>
    public void SetBossVp(int curVp, int vpLmt)
    {
        Utils.SetTransformZOn(BossTired.Transform.Parent, vpLmt > 0);
        BossTired.FillAmount = vpLmt > 0 ? (float)curVp / vpLmt : 0;
    }

    /// <summary>He staggers, and can be struck for a while.</summary>
    public void SetBossWeak(bool isWeek)
    {
        isBossWeak = isWeek;
        var effects = FXSpineManager.Instance;
        if (isWeek)
        {
            bossWeakFxID = effects.ReplaySpine(bossWeakFxID, WeakFx, BossTired.Transform, Owner, FxDepth);
            return;
        }
        effects.DeleteSpine(bossWeakFxID, true);
        if (bossWeakFxID > 0)
        {
            effects.PlaySpine(WeakEndFx, BossTired.Transform, Owner, FxDepth);
        }
        bossWeakFxID = 0;
    }

    public void SetBossDead()
    {
        ShowBoss(false);
        FindComponent<BountyBattleUI>("BountyBattleUI").removeListeners();
    }

    /// <summary>Hears of his points and their limit, and of the present ones at once.</summary>
    public void AddBossHpChangeUIAction(Action<long, long>? action)
    {
        if (action == null)
        {
            return;
        }
        if (!bossHpChangeUIAction.Contains(action))
        {
            bossHpChangeUIAction.Add(action);
        }
        if (Fight.HasSetBoss)
        {
            action(Fight.BossHp, Fight.BossHpLmt);
        }
    }

    public void RemoveBossHpChangeUIAction(Action<long, long> action) => bossHpChangeUIAction.Remove(action);

    public void ClearBossHpChangeUIAction() => bossHpChangeUIAction.Clear();

    public void UpdateBossHpChangeUI(long bossHp, long bossHpLmt)
    {
        for (var i = 0; i < bossHpChangeUIAction.Count; i++)
        {
            bossHpChangeUIAction[i](bossHp, bossHpLmt);
        }
    }

    private void InitBoss()
    {
        Boss = FindTransform("Boss").SceneObject;
        BossHead = FindComponent<Image>("BossHead");
        BossLv = FindComponent<Text>("BossLv");
        BossName = FindComponent<Text>("BossName");
        BossBloodDown = FindComponent<Image>("BossBloodDown");
        BossBloodUp = FindComponent<Image>("BossBloodUp");
        BossBloodText = FindComponent<Text>("BossBloodText");
        BossBloodBarNumListIcon = FindTransform("BossBloodBarNumListIcon");
        BossTired = FindComponent<Image>("BossTiredImage");
    }

    /// <summary>He has come, has been hit or is gone, or another one is.</summary>
    private void UpdateBoss()
    {
        ShowBoss(IsBossHere);
        if (!Fight.HasSetBoss)
        {
            return;
        }
        SetBossHead(Fight.BossHead);
        SetBossName(Fight.BossName);
        SetBossLevel(Fight.BossLv);
        SetBossHp(Fight.BossHp, Fight.BossHpLmt);
        SetBossVp(Fight.BossVp, Fight.BossVpLmt);
    }

    /// <summary>The layers that are left, and what is left of the present one.</summary>
    private static (int Layers, double Share) FindLayer(long hp, long limit)
    {
        if (limit < LeastForLayers)
        {
            return (1, limit == 0 ? 0 : (double)hp / limit);
        }
        // What doesn't fill a layer makes the first one longer when it is little, and is one of its own when it is much.
        var rest = limit % LayerHp;
        var first = rest <= LayerHp / 2 ? rest + LayerHp : rest;
        var others = limit - first;
        return hp >= others
            ? ((int)(others / LayerHp) + 1, (double)(hp - others) / first)
            : ((int)(hp / LayerHp) + 1, (double)(hp % LayerHp) / LayerHp);
    }

    /// <summary>The last two have colours of their own, the others take turns.</summary>
    private void ShowLayerColours(int layers)
    {
        var colour = layers switch { 1 => LastColour, 2 => LastColour - 1, _ => layers % 4 + 1 };
        var next = layers == 2 ? LastColour : layers % 4 is 0 ? 4 : layers % 4;
        Utils.SetTransformZOn(BossBloodDown.Transform, layers > 1);
        SetLayerColour(BossBloodUp, colour);
        SetLayerColour(BossBloodDown, next);
    }

    private static void SetLayerColour(Image layer, int colour) => ResourceManager.SetIconSprite(layer, $"new_boss_blood{colour}");
}
