/*
 * Shows one teammate during a fight: head, name, level, VIP level, health and last words. InitUI
 * looks up the parts, after which the owner pushes each value in through its own setter; nothing
 * is polled here. The setters write straight into the looked-up parts, so these must have been
 * found before the first call.
 */
namespace Game;

/// <summary>Somebody who fights beside the player, as the interface of the fight shows him.</summary>
public class TeamBattleMemberItem : BaseUIBehaviour
{
    /// <summary>
    /// The names of these fields are also the names of the objects that InitUI looks up through
    /// nameof, so renaming one means renaming its object too.
    /// </summary>
    private Image TeamMemberHeadIcon;
    private Text TeamMemberNameText;
    private Transform TeamMemberVIP;
    private Image TeamMemberVIPLevel10;
    private Image TeamMemberVIPLevel1;
    private Text TeamMemberLevelText;
    private Image TeamMemberBlood;
    private Text TeamMemberBloodText;

    public long Id { get; private set; }

    /// <summary>Before it is shown for the first time.</summary>
    public void Init() => AwakeBase(BindingContext.BindingContextMode.None, false);

    public void SetPlayerID(long playerID) => Id = playerID;

    public void SetPlayerHead(int icon) => ResourceManager.SetSprite(TeamMemberHeadIcon, GameDataUtils.GetIcon(icon));

    public void SetPlayerName(string name) => TeamMemberNameText.Content = name;

    public void SetPlayerVipLv(int vipLevel)
    {
        // Level 0 turns the whole badge off; the two digits are still set, but belong to a badge
        // that is off.
        Utils.SetTransformZOn(TeamMemberVIP, vipLevel > 0);
        ResourceManager.SetSprite(TeamMemberVIPLevel10, GameDataUtils.GetNumIcon10(vipLevel, NumType.Yellow_light));
        ResourceManager.SetSprite(TeamMemberVIPLevel1, GameDataUtils.GetNumIcon1(vipLevel, NumType.Yellow_light));
    }

    public void SetPlayerLevel(int level) => TeamMemberLevelText.Content = level.ToString();

    public void SetPlayerHp(long curHp, long hpLmt)
    {
        // A limit of 0 would make the division meaningless, so the last bar and text stay.
        if (hpLmt == 0)
        {
            return;
        }
        curHp = Math.Max(curHp, 0);
        // The cast comes before the division, as whole numbers would give 0 for anything below the
        // limit: 50 of 200 fills 0.25. A health of -5 has become 0 above and reads "0/200".
        TeamMemberBlood.FillAmount = (float)((double)curHp / hpLmt);
        TeamMemberBloodText.Content = $"{curHp}/{hpLmt}";
    }

    /// <summary>What the team has said last; null once it has been there long enough.</summary>
    public void UpdateTeamChatTip(ChatManager.ChatInfo? chatInfo) => FindComponent<ChatInfo2Bubble>("TeamMemberTalkRoot").Hear(Id, chatInfo);

    protected override void InitUI()
    {
        base.InitUI();
        TeamMemberHeadIcon = FindComponent<Image>(nameof(TeamMemberHeadIcon));
        TeamMemberNameText = FindComponent<Text>(nameof(TeamMemberNameText));
        TeamMemberVIP = FindTransform(nameof(TeamMemberVIP));
        TeamMemberVIPLevel10 = FindComponent<Image>(nameof(TeamMemberVIPLevel10));
        TeamMemberVIPLevel1 = FindComponent<Image>(nameof(TeamMemberVIPLevel1));
        TeamMemberLevelText = FindComponent<Text>(nameof(TeamMemberLevelText));
        TeamMemberBlood = FindComponent<Image>(nameof(TeamMemberBlood));
        TeamMemberBloodText = FindComponent<Text>(nameof(TeamMemberBloodText));
        // Turned off once here, and no setter of this class turns it on.
        FindTransform("TeamMemberLeaderIcon").SceneObject.SetActive(false);
    }
}
