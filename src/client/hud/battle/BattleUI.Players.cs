/*
 * Puts health, level, name and the like of the player, his mates and a duel opponent on the
 * screen. InitPlayers finds the parts and must run before the setters, which use the fields
 * unchecked. SetSelf and SetPlayers copy everything from the blackboard at a showing; the public
 * setters can then change single values. Mates are reached by index through FindPlayer, and an
 * index past the last panel is ignored. selfBloodBlinkFxID holds the danger effect that SetSelfHP
 * starts and that ResetUI and OnDisable remove, too.
 */
namespace Game;

// The player's own panel, those who fight beside him, and the one against him in a duel.
public partial class BattleUI
{
    private const int DangerFx = 203;

    /// <summary>Around the screen, behind the view.</summary>
    private const int DangerFxDepth = 1001;

    /// <summary>
    /// Filled once by InitPlayers; the position in the list is the number in the node's name.
    /// </summary>
    private readonly List<TeamBattleMemberItem> playerItem = [];
    private SceneObject Self;
    private Image SelfHead;
    private Text SelfLv;
    private Text SelfName;
    private SceneObject SelfVip;
    private Image SelfVipLevelIcon0;
    private Image SelfVipLevelIcon1;
    private Transform SelfFightingIcon;
    private Text SelfBloodText;
    private Image SelfBlood;
    private int selfBloodBlinkFxID;

    /// <summary>Of 1; with less the screen's edge glows red.</summary>
    private float selfBloodBlinkPercentage;

    private SceneObject Adversary;
    private Image AdversaryHead;
    private Text AdversaryLv;
    private Image AdversaryBlood;
    private Text AdversaryBloodText;

    public bool ShowSelf(bool isShow)
    {
        Self.SetActive(isShow);
        return isShow;
    }

    public void SetSelfHead(int icon) => ResourceManager.SetSprite(SelfHead, GameDataUtils.GetIcon(icon));

    public void SetSelfLevel(int level) => SelfLv.Content = level.ToString();

    public void SetSelfName(string name) => SelfName.Content = name;

    public void SetSelfVipLv(int vipLevel)
    {
        SelfVip.SetActive(vipLevel != 0);
        ResourceManager.SetSprite(SelfVipLevelIcon0, GameDataUtils.GetNumIcon10(vipLevel, NumType.Yellow_light));
        ResourceManager.SetSprite(SelfVipLevelIcon1, GameDataUtils.GetNumIcon1(vipLevel, NumType.Yellow_light));
    }

    public void SetSelfFighting(long fighting) => UIUtils.ShowImageText(SelfFightingIcon, fighting, "new_z_zln_");

    public void SetSelfHP(long curHp, long hpLmt)
    {
        // Without a limit there is no share to work out, and without the player's entity no battle
        // state to ask, so the old display stays.
        if (hpLmt == 0 || EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        curHp = Math.Max(curHp, 0);
        // Divided as double, since float would round large values before the division.
        var share = (float)((double)curHp / hpLmt);
        SelfBlood.FillAmount = share;
        SelfBloodText.Content = $"{curHp}/{hpLmt}";
        // A dead player gets no glow, nor does one exactly at the threshold: with 0.2, 200 of 1000
        // removes it and 150 can start it.
        if (curHp == 0 || share >= selfBloodBlinkPercentage)
        {
            FXSpineManager.Instance.DeleteSpine(selfBloodBlinkFxID, true);
        }
        else if (self.IsInBattle)
        {
            // The old id goes in and the new one is kept, so that a later delete reaches the
            // effect that is running. Low health outside battle neither starts nor removes one.
            selfBloodBlinkFxID = FXSpineManager.Instance.ReplaySpine(
                selfBloodBlinkFxID, DangerFx, UINodesManager.NormalUIRoot!, Owner, DangerFxDepth, maskState: FXMaskLayer.MaskState.ScaleXY);
        }
    }

    /// <summary>
    /// Hides the panels but keeps their contents; SetPlayerID shows them again.
    /// </summary>
    public void ResetPlayer() => playerItem.ForEach(static item => item.SceneObject.SetActive(false));

    public void SetPlayerID(int index, long id)
    {
        if (FindPlayer(index) is { } item)
        {
            item.SceneObject.SetActive(true);
            item.SetPlayerID(id);
        }
    }

    public void SetPlayerHead(int index, int icon) => FindPlayer(index)?.SetPlayerHead(icon);

    public void SetPlayerName(int index, string name) => FindPlayer(index)?.SetPlayerName(name);

    public void SetPlayerLevel(int index, int level) => FindPlayer(index)?.SetPlayerLevel(level);

    public void SetPlayerVipLv(int index, int vipLv) => FindPlayer(index)?.SetPlayerVipLv(vipLv);

    public void SetPlayerHp(int index, long hp, long hpLmt) => FindPlayer(index)?.SetPlayerHp(hp, hpLmt);

    public void SetAdversaryHead(int icon) => ResourceManager.SetSprite(AdversaryHead, GameDataUtils.GetIcon(icon));

    public void SetAdversaryLevel(int level) => AdversaryLv.Content = level.ToString();

    public void SetAdversaryHp(long hpNow, long hpMax)
    {
        // A limit below 1 would give no usable share, so the last state stays.
        if (hpMax < 1)
        {
            return;
        }
        hpNow = Math.Max(hpNow, 0);
        AdversaryBlood.FillAmount = (float)((double)hpNow / hpMax);
        AdversaryBloodText.Content = $"{hpNow}/{hpMax}";
    }

    private void InitPlayers()
    {
        selfBloodBlinkPercentage = GlobalNumbers.Get("hp_blink_pecent");
        Self = FindTransform("Self").SceneObject;
        SelfHead = FindComponent<Image>("SelfHead");
        SelfLv = FindComponent<Text>("SelfLv");
        SelfName = FindComponent<Text>("SelfName");
        SelfVip = FindTransform("SelfVip").SceneObject;
        SelfVipLevelIcon0 = FindComponent<Image>("SelfVipLevelIcon0");
        SelfVipLevelIcon1 = FindComponent<Image>("SelfVipLevelIcon1");
        SelfFightingIcon = FindTransform("SelfFightingIcon");
        SelfBloodText = FindComponent<Text>("SelfBloodText");
        SelfBlood = FindComponent<Image>("SelfBlood");
        Adversary = FindTransform("Adversary").SceneObject;
        AdversaryHead = FindComponent<Image>("AdversaryHead");
        AdversaryLv = FindComponent<Text>("AdversaryLv");
        AdversaryBlood = FindComponent<Image>("AdversaryBlood");
        AdversaryBloodText = FindComponent<Text>("AdversaryBloodText");
        // Takes TeamMember0, TeamMember1 and so on. The count is also the next number to look for,
        // so the first missing node, or one without the component, ends the search; the names must
        // have no gap.
        while (FindIfExist($"TeamMember{playerItem.Count}")?.GetComponent<TeamBattleMemberItem>() is { } item)
        {
            playerItem.Add(item);
            item.Init();
        }
    }

    private void SetSelf()
    {
        SetSelfHead(Fight.SelfHead);
        SetSelfLevel(Fight.SelfLv);
        SetSelfName(Fight.SelfName);
        SetSelfVipLv(Fight.SelfVipLv);
        SetSelfFighting(Fight.SelfFighting);
        SetSelfHP(Fight.SelfHp, Fight.SelfHpLmt);
    }

    /// <summary>All mates who are there now.</summary>
    public void SetPlayers()
    {
        // Everyone is hidden first, so a mate who has left the fight doesn't keep his panel.
        ResetPlayer();
        foreach (var mate in Fight.PlayerDatas.Values)
        {
            SetPlayerID(mate.Index, mate.PlayerID);
            SetPlayerHead(mate.Index, mate.PlayerHead);
            SetPlayerName(mate.Index, mate.PlayerName);
            SetPlayerLevel(mate.Index, mate.PlayerLv);
            SetPlayerVipLv(mate.Index, mate.PlayerVipLv);
            SetPlayerHp(mate.Index, mate.PlayerHp, mate.PlayerHpLmt);
        }
    }

    /// <summary>
    /// Null past the end lets the setters skip mates for whom there is no panel. The index must not
    /// be negative.
    /// </summary>
    private TeamBattleMemberItem? FindPlayer(int index) => index < playerItem.Count ? playerItem[index] : null;
}
