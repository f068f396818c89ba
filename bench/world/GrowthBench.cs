using System.Diagnostics;
using Practice;

/// <summary>How long the server takes to sum up what a role is, dressed from head to foot. It does so after every request.</summary>
internal static class GrowthBench
{
    private const int Rounds = 20_000;
    private const int Parts = 10;
    private const int FineSword = 401020; // the numbers of the other parts follow in thousands

    public static void Run()
    {
        using var server = new PracticeServer();
        var role = new Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 40 };
        for (int part = 1; part <= Parts; part++)
        {
            var worn = role.Own<Wardrobe>().Part(part);
            (worn.lv, worn.wearingId) = (20, server.Things.Give(role, FineSword + ((part - 1) * 1000))[0].uId);
        }
        for (int i = 0; i < Rounds; i++)
        {
            server.Growth.Of(role);
        }

        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Rounds; i++)
        {
            server.Growth.Of(role);
        }
        Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalMicroseconds / Rounds:0.0} µs for the attributes of a role with a power of {server.Growth.Of(role)[GameData.AttrType.Fighting]}");
    }
}
