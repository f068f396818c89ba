namespace Game;

/// <summary>A player who was tapped in town: who he is, and what one can do with him.</summary>
public class CheckPlayerInfoUI : UIBase<CheckPlayerInfoUI>
{
    /// <summary>Members of a full team.</summary>
    private const int TeamSize = 3;

    private static CheckPlayerInfoManager Manager => CheckPlayerInfoManager.Instance;

    private static EntityParent? Selected => Manager.SelectEntityParent;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnCheckInfo", () => Leave(static player => FriendManager.Instance.SendFindBuddy(player.ID)));
        On("BtnAddFriend", () =>
        {
            if (SystemOpenManager.IsSystemClickOpen(SystemID.Friend, 0, true))
            {
                Leave(static player => FriendManager.Instance.SendAddBuddy(player.ID));
            }
        });
        On("BtnPrivateChat", OnPrivateChatClicked);
        On("BtnInvitationTeam", () =>
        {
            if (SystemOpenManager.IsSystemClickOpen(SystemID.TownTeam, 0, true))
            {
                invitePlayer();
            }
        });
        On("BtnApplyTeam", () => Leave(static player => GuildManager.Instance.SendJoinInToGuildByRoleID(player.ID)));
        On("BtnAddBlackList", () =>
        {
            if (Selected is { } player)
            {
                PopButtonTabsManager.AskToBlock(player.ID, Close);
            }
        });
    }

    /// <summary>A team that was made for the invitation sends it by itself.</summary>
    protected override void AddListeners() => Listen(EventNames.CreateTeamSuccess, () =>
    {
        if (isVisible)
        {
            invitePlayer();
        }
    });

    protected override void UpdateDataUI()
    {
        if (Selected is not { } player)
        {
            return;
        }
        ResourceManager.SetSprite(FindComponent<Image>("HeadIcon"), UIUtils.GetRoleSmallIcon(player.TypeID));
        SetText("RoleName", player.Name);
        SetText("Lv", $"Lv.{player.Lv}");
        SetText("RoleTypeName", UIUtils.GetRoleName(player.TypeID));
        SetText("FightValue", player.Fighting.ToString());
        ShowPart("Guild", player.GuildTitle.Length > 0);
        SetText("TeamValue", player.GuildTitle);
        ShowPart("BtnApplyTeam", player.GuildTitle.Length > 0 && !GuildManager.Instance.IsJoinInGuild());
        ShowPart("Vip", player.VipLv > 0);
        SetText("Vip", $"VIP{player.VipLv}");
    }

    /// <summary>What follows comes after the window has gone.</summary>
    private void Leave(Action<EntityParent> then)
    {
        if (Selected is { } player)
        {
            Close();
            then(player);
        }
    }

    private void OnPrivateChatClicked()
    {
        if (Selected is { } player && !PopButtonTabsManager.IsBlocked(player.ID))
        {
            Leave(static player => ChatManager.Instance.OpenChatUI2ChannelPrivate(player.ID, player.Name));
        }
    }

    private void invitePlayer()
    {
        var team = TeamBasicManager.Instance.MyTeamData;
        Manager.invitePlayer(team != null, TeamBasicManager.Instance.IsTeamLeader(), team?.TeamRoleList.Count >= TeamSize, team?.MinLV ?? 1, team?.MaxLV ?? 1, Close);
    }
}
