using Game;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class GuildBossSamples : ISamples
{
    private const int Mountain = 791001;
    private const int Boat = 791002;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["GuildBossUI"] = static () => Open(true, 0),
        ["GuildBossUI.Resting"] = static () => Open(true, 512, boss: Boat),
        ["SpecialInstanceDescUI.GuildBoss"] = static () => Open(true, 0, static () => GuildBossUI.Instance!.FindTransform("IntroductionBtn").GetComponent<ButtonCustom>()!.OnPointerClick(new PointerEvent())),
        ["GuildBossUI.Nobody"] = static () => Open(false, 0),
        ["GuildBossCallUI"] = static () => Open(false, 0, static () => UIManagerControl.Instance.OpenUI("GuildBossCallUI", UINodesManager.MiddleUIRoot)),
    };

    private static void Open(bool isThere, int rest, Action then = null, int boss = Mountain)
    {
        Samples.Server.Do(server =>
        {
            var (guilds, role) = (server.Feature<Guilds>(), server.Players[0].Role);
            if (guilds.All.Count == 0)
            {
                server.Feature<People>().Wake(40);
            }
            var guild = guilds.Of(role) ?? guilds.Found(role, "云水阁", "");
            guild.Fund = 1850;
            foreach (var person in server.World.Roles.Where(other => !other.IsPlayed && guilds.Of(other) == null).ToList())
            {
                guilds.Enrol(guild, person);
            }
            var called = guild.Own<CalledBoss>();
            (called.IsThere, called.Id, called.Hp, called.HpLimit) = (isThere, boss, 318400, 540900);
            called.Hurts = guild.Members.Take(5).Select(static (member, place) => (member.Role, Damage: 91200L - (place * 21000))).ToDictionary(static hurt => hurt.Role, static hurt => hurt.Damage);
            called.LastToHit = isThere ? 0 : guild.Members[1].Role;
            role.Own<BossRest>().Until = server.Time.Second + rest;
        });
        GuildManager.Instance.SendGetGuildInfoReq();
        GuildBossManager.Instance.SendGuildBossInfoReq();
        Samples.When(() => GuildManager.Instance.MyGuildMemberList is { Count: > 2 } && GuildBossManager.Instance.GuildBossActivityInfo is { } info && info.IsChallenging == isThere && info.CanKillBossCD > 0 == rest > 0, () =>
        {
            UIManagerControl.Instance.OpenUI("GuildBossUI");
            if (then != null)
            {
                TimerHeap.AddTimer(250, 0, then);
            }
        });
    }
}
