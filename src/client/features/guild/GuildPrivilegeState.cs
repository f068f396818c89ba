namespace Game;

/// <summary>What titles allow; the guild's settings list their numbers.</summary>
public enum GuildPrivilegeState
{
    NoPrivilege = 1,
    AcceptOrRefuseMember = 8,
}
