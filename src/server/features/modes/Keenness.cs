namespace Practice;

/// <summary>
/// Practice people own little more than their clothes. Against players, and in their teams, they are as strong as somebody of
/// their level who keeps up with everything.
/// </summary>
public static class Keenness
{
    /// <summary>What others see of a role's strength, and what modes go by.</summary>
    public static long PowerOf(PracticeServer server, Role role) => Of(server, role)[AttrType.Fighting];

    /// <summary>All his numbers as others see them.</summary>
    public static Attributes Of(PracticeServer server, Role role)
    {
        var sum = server.Growth.Of(role);
        Raise(server, role, sum);
        return sum;
    }

    /// <summary>The hit points with which he comes to where people fight each other, before the mode hardens all alike.</summary>
    public static long HealthOf(PracticeServer server, Role role)
    {
        var sum = server.Growth.Of(role);
        return (long)(sum.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend) * FactorOf(server, role, sum));
    }

    /// <summary>0 for equals; 0.7 where one is twice as strong.</summary>
    public static double DistanceOf(PracticeServer server, Role one, Role other) => Math.Abs(Math.Log((1.0 + PowerOf(server, one)) / (1 + PowerOf(server, other))));

    /// <summary>As others see him, and as he comes into a fight unless its plan says otherwise.</summary>
    /// <param name="sum">what he has by himself</param>
    public static void Raise(PracticeServer server, Role role, Attributes sum)
    {
        double factor = FactorOf(server, role, sum);
        foreach (var type in (ReadOnlySpan<AttrType>)[AttrType.Fighting, AttrType.Atk, AttrType.Defence, AttrType.HpLmt, AttrType.RealHpLmt, AttrType.Hp])
        {
            sum[type] = (long)(sum[type] * factor);
        }
    }

    /// <summary>As he comes into a duel: clients let him strike half as often as a hand does, so he strikes harder.</summary>
    /// <param name="health">everybody there has so many times his own</param>
    public static void Oppose(Fighter fighter, int health)
    {
        fighter.Harden(health);
        if (fighter.Role is { IsPlayed: false })
        {
            fighter.Attributes[AttrType.Atk] *= 2;
        }
    }

    private static double FactorOf(PracticeServer server, Role role, Attributes sum)
    {
        if (role.IsPlayed)
        {
            return 1;
        }

        long usual = server.Content.All<DangQianDengJiLiLunZhanLi>().LastOrDefault(row => row.actorLv <= role.Level)?.idealStrength ?? 0; // the table ends before the levels do
        return Math.Max(1, usual / (double)Math.Max(1, sum[AttrType.Fighting]));
    }
}
