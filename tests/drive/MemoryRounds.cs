using System.Diagnostics;
using System.Runtime.InteropServices;
using Game;
using GameData;
using Play;

namespace Drive;

/// <summary>
/// Opens the windows of the town, fights and comes back, again and again, and prints what the client holds after each round.
/// In the first rounds some things come to stay; from the tenth on nothing may grow.
/// </summary>
internal sealed unsafe class MemoryRounds(Person player, DesktopHand hand, Road road, RunningServer server)
{
    private const int Stage = 10101;
    private const int Level = 40;
    private const int Blows = 60;

    /// <summary>The device gives out its numbers from 1 on, and takes freed ones first.</summary>
    private const uint HighestNumber = 100_000;

    private readonly KeyFighter fighter = new(player, hand);
    private readonly delegate* unmanaged<uint, byte> isTexture = (delegate* unmanaged<uint, byte>)Find("glad_glIsTexture");
    private readonly delegate* unmanaged<uint, byte> isBuffer = (delegate* unmanaged<uint, byte>)Find("glad_glIsBuffer");

    /// <param name="isShort">Without the windows, and each fight is won after some blows.</param>
    public void Play(int rounds, bool isShort)
    {
        server.Do(static server =>
        {
            server.Answers.Created += static role => role.Level = Level; // it has every window, and wins quickly
            var row = server.Content.Row<ZhuXianPeiZhi>(Stage)!;
            (row.expendVit, row.num, row.ruleId) = (0, int.MaxValue, 0); // as often as needed, and no new level in between
        });
        TownRoad.RefuseOffers();
        road.Launch();
        road.LogIn();
        road.MakeRole();
        WaitForTown();
        Console.WriteLine("round  managed MB  native MB  process MB  textures  buffers  seconds");
        for (var round = 0; round <= rounds; round++)
        {
            var begin = Stopwatch.GetTimestamp();
            if (round > 0)
            {
                if (!isShort)
                {
                    player.OpenEach();
                }
                Fight(isShort ? Blows : int.MaxValue);
            }
            Print(round, Stopwatch.GetElapsedTime(begin));
        }
    }

    private void Fight(int moments)
    {
        DungeonManager.Instance.SendChallengeDungeonReq(Stage);
        player.WaitFor("the fight", () => InstanceManager.CurrentInstanceDataID == Stage && LocalInstanceHandler.Instance.LocalTime > 0 && player.Find("BattleUI") is not null, 60);
        for (; moments > 0 && player.Find("CommonBattlePassUI") is null; moments--)
        {
            fighter.Fight(1);
        }
        fighter.Stop();
        if (player.Find("CommonBattlePassUI") is null)
        {
            LocalInstanceHandler.Instance.Finish(true);
            player.WaitFor("the result", () => player.Find("CommonBattlePassUI") is not null, 60);
        }
        player.Click("BtnExit", "CommonBattlePassUI");
        WaitForTown();
    }

    private void WaitForTown()
    {
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null && InstanceManager.CurrentInstanceDataID == 0, 60);
        player.Step(60);
    }

    private void Print(int round, TimeSpan time)
    {
        for (var i = 0; i < 2; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, true, true); // gives back what it keeps in store
            GC.WaitForPendingFinalizers();
            player.Look(); // what the device still holds goes with the next picture
        }
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"{round,5}  {GC.GetTotalMemory(true) >> 20,10}  {NativeBytes() >> 20,9}  {process.WorkingSet64 >> 20,10}  {Count(isTexture),8}  {Count(isBuffer),7}  {time.TotalSeconds,7:0}");
    }

    /// <summary>What libraries have allocated, the drawing in place of a card among them.</summary>
    private static long NativeBytes()
    {
        var info = ReadAllocations();
        return (long)(info.Used + info.Mapped);
    }

    [DllImport("libc", EntryPoint = "mallinfo2")]
    private static extern Allocations ReadAllocations();

    /// <summary>As the C library lays it out.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 80)]
    private struct Allocations
    {
        [FieldOffset(32)] public nuint Mapped;
        [FieldOffset(56)] public nuint Used;
    }

    private static int Count(delegate* unmanaged<uint, byte> exists)
    {
        var count = 0;
        for (uint number = 1; number <= HighestNumber; number++)
        {
            count += exists(number);
        }
        return count;
    }

    private static nint Find(string function) => *(nint*)NativeLibrary.GetExport(NativeLibrary.Load("raylib", typeof(Raylib_cs.Raylib).Assembly, null), function);
}
