using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Engine;
using Game;
using Play;
using Practice;

namespace Drive;

/// <summary>
/// Plays by lines from the standard input, so that one can look at a picture before the next step. The game goes on slowly
/// while none comes. Each line is answered by "ok" or by what failed.
/// </summary>
internal sealed class Commands(Person player, DesktopHand hand, Road road, RunningServer server)
{
    public const int Experience = 1;

    private const int Career = 4;

    /// <summary>A quality of equipment.</summary>
    private const int Blue = 3;

    private const string Help = """
        click NAME [VIEW]   see WORDS (presses them)   at X Y (from the upper left)   drag X Y DX DY
        key NAME [FRAMES]   down NAME   up NAME        type FIELD WORDS
        step FRAMES         wait NAME                  take PICTURE   film FRAMES (a picture every so many; 0 ends it)
        ui                  the open views with what one can press
        who                 everybody in the fight, with what is left of him
        link SYSTEM         card ACTIVITY (go where links lead, and cards of the day's activities)
        dots                the red dots that one sees
        tour                opens what each button of the town leads to, with its picture and its dots
        dead                presses all buttons there, and names those of which nothing comes
        town [ACCOUNT] (with a role that has done nothing yet)
        again ACCOUNT (out of the game and into it)
        login ACCOUNT       end                        give ITEM COUNT [ACCOUNT]
        size WIDTH HEIGHT   quest NUMBER (the story has come to it)
                                                       beside NUMBER (a quest beside it opens)
        road COUNT          plays so many quests of the tracker
        ring LEFT           does errands until so many are left today
        stage ID (enters)   won STAGE (and all before it)
        fight MOMENTS       level LEVEL [ACCOUNT]
        arena COUNT (fights there, with how each one went)
        keen (as strong as practice people of the level are in the arena)
        rivals CAREER (only these are met in the arena, on the player's level)
        people COUNT (in town)                         cut [ACCOUNT] (the link breaks)
        later HOURS                                    go MAP X Y [ACCOUNT] (metres)
        slow SECONDS (each answer of the server; 0 ends it)
        attack MORE (everybody)                        dress [ACCOUNT] (what people of the level wear)
        pets KIND KIND KIND [ACCOUNT] (come into the next fights)
        cast SECONDS LEVEL SKILL SKILL … (in the yard: what each does; bear: to who strikes)
        live (the game goes on by the clock while no line comes, as others expect of a player)
        guide ID (shows it now)
        won (the fight is over)                        role ACCOUNT LEVEL [CAREER] (before the login: begins in town)
        gm LINE             the developers' console: #help names what the server obeys
        """;

    private readonly BlockingCollection<string> lines = [];
    private KeyFighter? fighter;
    private bool isLive;

    public void Play()
    {
        new Thread(Read) { IsBackground = true }.Start();
        while (true)
        {
            if (!lines.TryTake(out var line, TimeSpan.FromMilliseconds(isLive ? 0 : 500)))
            {
                player.Step();
                continue;
            }
            if (line == "end")
            {
                return;
            }
            try
            {
                Do(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
                Console.WriteLine("ok");
            }
            catch (Exception e)
            {
                Console.WriteLine($"{line}: {e.Message}");
            }
        }
    }

    private void Read()
    {
        while (Console.ReadLine() is { } line)
        {
            lines.Add(line);
        }
        lines.Add("end");
    }

    private void Do(string[] words)
    {
        switch (words)
        {
            case ["click", var name, .. var view]: player.Click(name, view.FirstOrDefault()); break;
            case ["see", .. var said]: player.ClickText(string.Join(' ', said)); break;
            case ["at", var x, var y]: player.ClickAt(Point(x, y)); break;
            case ["drag", var x, var y, var dx, var dy]: Drag(Point(x, y), new Vector2(Number(dx), -Number(dy))); break;
            case ["key", var key, .. var frames]: player.Press(Enum.Parse<Key>(key), frames is [var count] ? (int)Number(count) : 1); break;
            case ["down", var key]: hand.Press(Enum.Parse<Key>(key)); break;
            case ["up", var key]: hand.Release(Enum.Parse<Key>(key)); break;
            case ["type", var field, .. var typed]: player.TypeInto(field, string.Join(' ', typed)); break;
            case ["step", var frames]: player.Step((int)Number(frames)); break;
            case ["wait", var name]: player.WaitFor(name, () => player.Find(name) is not null, 60); break;
            case ["take", var picture]: road.Take(picture); break;
            case ["size", var width, var height]: hand.Resize((int)Number(width), (int)Number(height)); break;
            case ["quest", var quest]: server.Do(server => server.Feature<Quests>().Advance(server.Players[0], (int)Number(quest))); break;
            case ["road", var quests]: QuestsRoad.MakeTracker(player, hand, road, server).Play((int)Number(quests)); break;
            case ["beside", var quest]: server.Do(server => server.Feature<Quests>().Open(server.Players[0], (int)Number(quest))); break;
            case ["give", var item, var amount, .. var account]: Touch(account, player => player.Give((int)Number(item), (long)Number(amount))); break;
            case ["cut", .. var account]: Touch(account, player => player.Data?.Link?.Close(true)); break;
            case ["people", var crowd]: server.Do(server => server.Feature<People>().Wake((int)Number(crowd))); break;
            case ["slow", var seconds]: server.Data.Faults.Delay = TimeSpan.FromSeconds(Number(seconds)); break;
            case ["later", var hours]: server.Skip(TimeSpan.FromHours(Number(hours))); break;
            case ["go", var map, var x, var y, .. var account]:
                Touch(account, player => player.Server.Feature<Towns>().Move(player, (int)Number(map), (Number(x) * 100, Number(y) * 100)));
                break;
            case ["attack", var more]: server.Do(server => server.Answers.Grows += (_, sum) => sum.Add(GameData.AttrType.Atk, (long)Number(more))); break;
            case ["dress", .. var account]: Dress(account); break;
            case ["pets", var one, var two, var three, .. var account]:
                Touch(account, player => Lead(player, [int.Parse(one), int.Parse(two), int.Parse(three)]));
                break;
            case ["role", var account, var level, .. var career]:
                server.Do(server => Make(server, account, (int)Number(level), career is [var number] ? int.Parse(number) : Career));
                break;
            case ["town", .. var account]: EnterTown(account.FirstOrDefault() ?? "driver"); break;
            case ["again", var account]: ClientApp.Instance.ReInit(); road.Enter(account); break;
            case ["login", var account]: road.Launch(); road.LogIn(account); break;
            case ["level", var level, .. var account]: Touch(account, player => Grow(player, (int)Number(level))); break;
            case ["purse", var currency, var amount]:
                server.Do(server => server.Players[0].Role.Purse[Enum.Parse<Currency>(currency)] = (long)Number(amount));
                break;
            case ["won"]: WinFight(); break;
            case ["won", var id]: Win((int)Number(id)); break;
            case ["ring", var left]:
                QuestsRoad.MakeTracker(player, hand, road, server, static () => MainTaskManager.Instance.RingTaskId)
                    .Play(isFar: () => MainTaskManager.Instance.RingTaskTimes <= (int)Number(left));
                break;
            case ["stage", var id]: EnterStage((int)Number(id)); break;
            case ["fight", var moments]: Fight((int)Number(moments)); break;
            case ["arena", var rounds]: new ArenaRounds(player, fighter ??= new KeyFighter(player, hand)).Play((int)Number(rounds)); break;
            case ["keen"]: Touch([], Strengthen); break;
            case ["rivals", var career]: Choose(int.Parse(career)); break;
            case ["gm", .. var line]: Obey(string.Join(' ', line)); break;
            case ["cast" or "bear", var seconds, var level, .. var skills]:
                new SkillYard(player, road.Take).Try([.. skills.Select(int.Parse)], (int)Number(level), Number(seconds), words[0] == "bear");
                break;
            case ["guide", var id]: GuideManager.Instance.TriggerPassOfGMNow((int)Number(id)); break;
            case ["who"]: ListFighters(); break;
            case ["link", var system]: LinkNavigationManager.SystemLink(int.Parse(system), true, null); break;
            case ["card", var activity]: ActivityCenterManager.OpenActivity(int.Parse(activity)); break;
            case ["ui"]: List(); break;
            case ["dots"]: ListDots(); break;
            case ["tour"]: player.OpenEach(Look); break;
            case ["dead"]: player.OpenEach(new DeadButtons(player).Look); break;
            case ["live"]: Live(); break;
            case ["film", var every]: Film((int)Number(every)); break;
            default: Console.WriteLine(Help); break;
        }
    }

    private void Live()
    {
        isLive = true;
        var (start, begun) = (Stopwatch.GetTimestamp(), FrameClock.Time);
        player.Stepped += () =>
        {
            var ahead = Ahead(start, begun);
            if (ahead > TimeSpan.Zero)
            {
                Thread.Sleep(ahead);
            }
            else if (ahead < TimeSpan.FromSeconds(-1))
            {
                (start, begun) = (Stopwatch.GetTimestamp(), FrameClock.Time); // a busy machine isn't made up for
            }
        };
    }

    /// <summary>Of the real time, since both moments.</summary>
    public static TimeSpan Ahead(long start, float begun) => TimeSpan.FromSeconds(FrameClock.Time - begun) - Stopwatch.GetElapsedTime(start);

    private void Film(int every)
    {
        var (frame, isTaking) = (0, false);
        player.Stepped = every == 0 ? null : () =>
        {
            if (!isTaking && ++frame % every == 0)
            {
                isTaking = true; // a picture takes a frame itself
                road.Take("film");
                isTaking = false;
            }
        };
    }

    private static void Make(PracticeServer server, string account, int level, int career) => server.World.Roles.Add(new Practice.Role
    {
        Id = server.World.NextRoleId++,
        Account = account,
        Name = account,
        Career = career,
        Level = level,
        Logins = 1,
        Created = server.Time.Second,
        Map = Towns.First,
    });

    private void EnterTown(string account)
    {
        TownRoad.RefuseOffers();
        server.Do(server =>
        {
            if (!server.World.RolesOf(account).Any())
            {
                RoleCreation.Make(server, account, "江南客", Career).Logins = 1; // who comes for the first time has a fight before the town
            }
        });
        road.EnterAgain(account);
    }

    /// <summary>Blue pieces, strengthened as far as the level goes.</summary>
    private void Dress(string[] account) => Touch(account, player =>
    {
        foreach (var part in Enumerable.Range(1, 10).Select(player.Role.Own<Wardrobe>().Part))
        {
            var best = player.Server.Content.All<GameData.zZhuangBeiPeiZhiBiao>()
                .Where(row => row.position == (int)part.type && row.occupation == player.Role.Career && row.level <= player.Role.Level && row.quality == Blue)
                .MaxBy(static row => row.level)!;
            player.Give(best.id, 1);
            part.lv = player.Role.Level;
            part.wearingId = part.equips[^1].equipId;
        }
    });

    private static void Lead(Player player, int[] kinds)
    {
        var (pets, owned) = (player.Server.Feature<Pets>(), player.Role.Own<OwnedPets>());
        var group = kinds.Select(kind => owned.Of(kind) ?? pets.Add(player.Role, kind, 1)).ToList();
        owned.Members(owned.Group).Clear();
        foreach (var pet in group)
        {
            pet.Level = player.Role.Level;
            owned.Members(owned.Group).Add(pet.Id);
            player.Tell(new Package.ObtainPetNty { petInfo = pets.Info(player.Role, pet), getStar = pet.Star });
        }
        player.Tell(Pets.Formations(player.Role));
    }

    /// <summary>To what the advisor expects of the level.</summary>
    public static void Strengthen(Player player)
    {
        var server = player.Server;
        var factor = server.Content.Row<GameData.DangQianDengJiLiLunZhanLi>(player.Role.Level)!.idealStrength / (double)server.Growth.Of(player.Role)[GameData.AttrType.Fighting];
        server.Answers.Grows += (role, sum) =>
        {
            foreach (var type in role == player.Role ? [GameData.AttrType.Atk, GameData.AttrType.Defence, GameData.AttrType.HpLmt] : Array.Empty<GameData.AttrType>())
            {
                sum[type] = (long)(sum[type] * factor);
            }
        };
        player.Give(Experience, 1); // tells the client
    }

    /// <summary>The others are too young for it.</summary>
    private void Choose(int career) => server.Do(server =>
    {
        foreach (var person in server.World.Roles.Where(static role => !role.IsPlayed))
        {
            person.Level = person.Career == career ? server.Players[0].Role.Level : 1;
        }
    });

    private void WinFight()
    {
        if (InstanceManager.IsServerCreate)
        {
            Obey("#end");
        }
        else
        {
            LocalInstanceHandler.Instance.Finish(true);
        }
    }

    private void Obey(string line)
    {
        if (ClientGMManager.Instance.Obey(line) is { } result)
        {
            Console.WriteLine(result.TrimEnd());
            return;
        }
        player.WaitFor("the server's answer", static () => ClientGMManager.Instance.ServerAnswer != "", 10);
        Console.WriteLine(ClientGMManager.Instance.ServerAnswer);
    }

    /// <param name="account">nothing for the first who came</param>
    private void Touch(string[] account, Action<Player> touch) =>
        server.Do(server => touch(server.Players.First(player => account is not [var name] || player.Account == name)));

    public static void Grow(Player someone, int level)
    {
        while (someone.Role.Level < level)
        {
            someone.Give(Experience, 50);
        }
    }

    private void EnterStage(int id)
    {
        Win(id - 1);
        DungeonManager.Instance.SendChallengeDungeonReq(id);
        player.WaitFor("the fight", () => InstanceManager.CurrentInstanceDataID == id && player.Find("BattleUI") is not null, 60);
    }

    private void Win(int last)
    {
        var stages = DataReader<GameData.ZhuXianPeiZhi>.DataList.Where(stage => stage.id <= last).ToList();
        server.Do(server => stages.ForEach(stage => server.Players[0].Role.Own<DungeonProgress>().Stars[stage.id] = 3));
        DungeonManager.Instance.SendGetDungeonDataReq(stages[^1].chapterId, Package.DungeonType.ENUM.Normal, null);
    }

    /// <summary>Also ends with the fight. A server that fights along has its own clock, so the game mustn't run ahead.</summary>
    private void Fight(int moments)
    {
        fighter ??= new KeyFighter(player, hand);
        var (start, begun) = (Stopwatch.GetTimestamp(), FrameClock.Time);
        while (moments-- > 0 && (UIManagerControl.Instance.IsFakeHideAllUI || player.Find("BattleUI") is not null))
        {
            fighter.Fight(1);
            var ahead = Ahead(start, begun);
            if (InstanceManager.IsServerCreate && ahead > TimeSpan.Zero)
            {
                Thread.Sleep(ahead);
            }
        }
        fighter.Stop();
    }

    private void Drag(Vector2 start, Vector2 by)
    {
        hand.Move(start);
        player.Step();
        hand.Press();
        for (var i = 1; i <= 10; i++)
        {
            hand.Move(start + by * i / 10);
            player.Step();
        }
        hand.Release();
        player.Step(2);
    }

    private static void List()
    {
        foreach (var button in EngineObject.FindObjectsOfType<ButtonCustom>().Where(b => b.IsActiveAndEnabled))
        {
            var words = button.SceneObject.GetComponentInChildren<Text>()?.Content;
            Console.WriteLine($"{PathOf(button.Transform)} {words}");
        }
    }

    private static void ListFighters()
    {
        var self = EntityWorld.Instance.EntSelf!;
        foreach (var fighter in EntityWorld.Instance.AllEntities.Values.Where(static fighter => fighter.IsFighting))
        {
            var (hp, place) = (LocalAgent.GetSpiritCurHp(fighter, InstanceManager.IsServerCreate), fighter.Actor?.FixTransform.Position ?? default);
            Console.WriteLine($"{(fighter == self ? "*" : " ")}{fighter.Name} {fighter.TypeID} side {fighter.Camp} level {fighter.Lv} {hp * 100 / Math.Max(1, fighter.RealHpLmt)} % of {fighter.RealHpLmt} at {place.X:0.0} {place.Z:0.0} {fighter.Actor?.CurActionStatus}");
        }
    }

    private void Look(string button)
    {
        player.Step(40);
        road.Take(button);
        Console.WriteLine(button);
        ListDots();
    }

    private static void ListDots()
    {
        foreach (var dot in EngineObject.FindObjectsOfType<Image>().Where(image => image.IsActiveAndEnabled && image.Sprite?.Name == "red_dot"))
        {
            Console.WriteLine(PathOf(dot.Transform));
        }
    }

    private static string PathOf(Transform part) => part.Parent is { } parent ? $"{PathOf(parent)}/{part.Name}" : part.Name;

    private static Vector2 Point(string x, string y) => new(Number(x), Screen.Height - Number(y));

    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
