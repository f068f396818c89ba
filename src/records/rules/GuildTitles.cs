using System.Globalization;
using Game;
using GameData;
using static Package.MemberTitleType;

namespace Rules;

/// <summary>Who stands above whom in a guild, and what each title allows.</summary>
public static class GuildTitles
{
    private static readonly MTT[] FromTheTop = [MTT.Chairman, MTT.ViceChairman, MTT.Manager, MTT.Normal];

    /// <param name="settings">a row of the guilds' settings, or null</param>
    public static bool Allows(MTT title, GuildPrivilegeState privilege, Func<string, GongHuiXinXi> settings)
    {
        var key = title switch
        {
            MTT.Normal => "memberprovince",
            MTT.Chairman => "chairmanprovince",
            MTT.ViceChairman => "vicechairmanprovince",
            MTT.Manager => "directorprovince",
            _ => null,
        };
        return key != null && settings(key)?.value.Split(',')
            .Any(number => double.TryParse(number, CultureInfo.InvariantCulture, out var value) && (int)value == (int)privilege) == true;
    }

    public static bool IsAbove(MTT one, MTT other) => Place(one) < Place(other);

    /// <summary>What it takes to give somebody this title; anybody above may make a plain member of him.</summary>
    public static GuildPrivilegeState ToAppoint(MTT title) => title switch
    {
        MTT.Chairman => GuildPrivilegeState.AppointmenOfChairman,
        MTT.ViceChairman => GuildPrivilegeState.AppointmenOfViceChairman,
        _ => GuildPrivilegeState.AppointmenOfManager,
    };

    private static int Place(MTT title) => Array.IndexOf(FromTheTop, title) is >= 0 and var place ? place : FromTheTop.Length;
}
