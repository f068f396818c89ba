namespace Game;

/// <summary>What titles allow; the guild's settings list their numbers.</summary>
public enum GuildPrivilegeState
{
    NoPrivilege = 1,
    AppointmenOfChairman = 2,
    DissolveGuild = 3,
    AppointmenOfViceChairman = 4,
    AppointmenOfManager = 5,
    NoticeSetting = 6,
    RoleMinLvSetting = 7,
    AcceptOrRefuseMember = 8,
    OpenGuildWar = 9,
    LevelUpGuild = 10,
    OpenGuildBoss = 11,
}
