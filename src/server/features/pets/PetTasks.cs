/*
 * Offers a role errands, sends its pets on them and pays out when they are back. An errand's state
 * lies in Until: 0 while it is only offered, a later second while the pets are away, a past one
 * when it can be collected. Offer runs on a new day, on entering and on a new level, but fills the
 * list once a day. Send sets Until and the chance of success, and Collect rolls against that
 * chance and removes the errand. Errands is the state that they share.
 */
using System.Globalization;
using System.Text.Json.Serialization;
using static Package.PetTaskInfo;

namespace Practice;

/// <summary>Errands of pets. Every day some are offered; pets that are sent come back after their time, and not always with everything.</summary>
public sealed class PetTasks(PracticeServer server) : IFeature
{
    private const int Feature = 112;

    /// <summary>
    /// Built at the first use and then kept.
    /// </summary>
    private PetErrands Rules => field ??= new PetErrands(server.Content);

    public void Register(Answers on)
    {
        on.NewDay += (player, _) => Offer(player);
        on.Entered += player =>
        {
            // Offer comes first, because it may change Until, by which Await sets its timers.
            Offer(player);
            player.Role.Own<Errands>().All.ForEach(errand => Await(player, errand));
        };
        // Forgotten when the client goes, so the next login tells of all errands again.
        on.LostClient += static player => player.Role.Own<Errands>().Told.Clear();
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                Offer(player);
            }
        };
        on.Request<GetPetTaskInfoMsgReq, GetPetTaskInfoMsgRes>((player, _) => new GetPetTaskInfoMsgRes
        {
            tasks = { player.Role.Own<Errands>().All.Select(Describe) },
        });
        on.Request<PickUpPetTaskReq, PickUpPetTaskRes>(Send);
        on.Request<GetPetTaskRewardReq, GetPetTaskRewardRes>(Collect);
    }

    /// <summary>Fills the list up, once a day. The client takes each errand once.</summary>
    private void Offer(Player player)
    {
        var errands = player.Role.Own<Errands>();
        errands.All.ForEach(errand => errand.Until = server.Time.EndOf(errand.Until, server.Content.Row<ChongWuRenWuPinZhi>(errand.Task)?.time ?? 0));
        // The day is noted only if the feature is open. A role that opens it by a level later in
        // the day still gets its errands then.
        if (errands.Day != server.Time.Day && server.IsOpen(player.Role, Feature))
        {
            errands.Day = server.Time.Day;
            FillUp(player.Role, errands);
        }

        // Add is false for an id already told, so one call both picks the new errands and marks
        // them.
        var news = new PetTaskInfoNty { tasks = { errands.All.Where(errand => errands.Told.Add(errand.Id)).Select(Describe) } };
        if (news.tasks.Count > 0)
        {
            player.Tell(news);
        }
    }

    private void FillUp(Role role, Errands errands)
    {
        // Only errands that nobody was sent on count against the daily number: with 5 a day, 2
        // still waiting and 1 under way, 3 are added.
        for (int missing = PetErrands.NumberOf(server.Content, "daily") - errands.All.Count(static errand => errand.Until == 0); missing > 0; missing--)
        {
            // Drawn up anew for each errand, so the one just added is left out and no two in the
            // list share a row. If none are left, the list stays short.
            var rows = server.Content.All<ChongWuRenWuPinZhi>().Where(row => row.lv <= role.Level && !errands.All.Exists(errand => errand.Task == row.id)).ToList();
            if (rows.Count == 0)
            {
                break;
            }

            errands.All.Add(Make(role, server.Random.Draw(rows, static row => row.weight)));
        }
    }

    /// <summary>One of the role's own pets always suits it.</summary>
    private Errand Make(Role role, ChongWuRenWuPinZhi row)
    {
        var own = role.Own<OwnedPets>().All.ConvertAll(static pet => pet.Pet);
        // A shuffle of all pets. Below, one owned pet goes before them and Distinct drops its
        // second appearance; a role without pets gets only others.
        var others = server.Content.All<Pet>().Select(static pet => (int)pet.id).OrderBy(_ => server.Random.Next()).ToList();
        string[] foes = [.. server.Content.Row<ChongWuRenWuPeiZhi>("monster")?.value ?? []];
        return new Errand
        {
            Id = server.World.NextThingId++,
            Task = row.id,
            Name = row.name.Count > 0 ? server.Random.Pick(row.name) : 0,
            Foes = [.. foes.OrderBy(_ => server.Random.Next()).Take(1 + server.Random.Next(PetErrands.MostPets)).Select(static foe => int.Parse(foe, CultureInfo.InvariantCulture))],
            Fitting = [.. own.OrderBy(_ => server.Random.Next()).Take(1).Concat(others).Distinct().Take(PetErrands.MostPets)],
            Gifts = row.maindrop.SelectMany(rule => server.Drops.Roll(role, rule)).ToDictionary(),
        };
    }

    /// <summary>
    /// The order of the tests matters: a collected errand is also past its time, and would show as
    /// waiting to be collected if the time were looked at first.
    /// </summary>
    private PetTaskInfo Describe(Errand errand)
    {
        var info = new PetTaskInfo
        {
            idx = errand.Id,
            taskId = errand.Task,
            taskName = errand.Name,
            times = errand.Until,
            Status = errand.Until == 0 ? PetTaskStatus.UnPickUp
                : errand.IsCollected ? PetTaskStatus.receive
                : errand.Until > server.Time.Second ? PetTaskStatus.undone
                : PetTaskStatus.achieve,
        };
        info.monsterId.AddRange(errand.Foes);
        info.petId.AddRange(errand.Fitting);
        info.choosePets.AddRange(errand.Sent);
        info.rewards.AddRange(errand.Gifts.Select(static gift => new ItemBriefInfo { cfgId = gift.Key, count = gift.Value }));
        return info;
    }

    private PickUpPetTaskRes Send(Player player, PickUpPetTaskReq ask)
    {
        var errands = player.Role.Own<Errands>().All;
        var errand = errands.Find(errand => errand.Id == ask.idx) ?? throw new Refusal(Status.NOT_PET_TASK);
        // The client sends rows of pets here, not the ids of single ones. Repeated rows count
        // once, and a pet that the role lacks becomes null, which is refused below.
        var pets = ask.pets.Distinct().Select(player.Role.Own<OwnedPets>().Of).ToList();
        // The first reason that applies is reported. Pets are held only while their errand runs;
        // once back, they can go again even if its reward hasn't been collected.
        int refused =
            errand.Until != 0 ? Status.PET_TASK_PICK_UP
            : pets.Count is 0 or > PetErrands.MostPets ? Status.PET_TASK_NOT_PET
            : pets.Contains(null) ? Status.PET_ID_NOT_EXIST
            : errands.Exists(other => other.Until > server.Time.Second && other.Sent.Intersect(ask.pets).Any()) ? Status.PET_HAD_USING
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        // Looked up before anything is written, so a missing row leaves the errand unsent.
        var row = server.Content.Row<ChongWuRenWuPinZhi>(errand.Task) ?? throw new Refusal(Status.NOT_PET_TASK);
        errand.Sent = [.. pets.Select(static pet => pet!.Pet)];
        // Settled at the start, so stars gained while the pets are away don't change it.
        errand.Chance = Rules.Chance(row.petquality, pets.Select(pet => (errand.Fitting.Contains(pet!.Pet), pet.Star)));
        errand.Until = server.Time.Second + row.time;
        Await(player, errand);
        player.Did(DeedKind.SystemUsed, Feature);
        return new PickUpPetTaskRes { task = Describe(errand) };
    }

    /// <summary>The client hears of their return at its second.</summary>
    private void Await(Player player, Errand errand)
    {
        // Skips errands that nobody was sent on, whose Until is 0, and those already back.
        if (errand.Until > server.Time.Second)
        {
            player.At(errand.Until, () => player.Tell(new AchievePetTaskNty { task = Describe(errand) }));
        }
    }

    private GetPetTaskRewardRes Collect(Player player, GetPetTaskRewardReq ask)
    {
        var errands = player.Role.Own<Errands>().All;
        var errand = errands.Find(errand => errand.Id == ask.idx) ?? throw new Refusal(Status.NOT_PET_TASK);
        // Refuses both errands that were never begun and those still under way.
        if (errand.Until == 0 || errand.Until > server.Time.Second)
        {
            throw new Refusal(Status.PET_TASK_REWARD_NONE);
        }

        // Next gives 0 to 99, so a chance of 70 wins on 70 of 100 draws, 100 wins always and 0
        // never.
        var answer = new GetPetTaskRewardRes { idx = errand.Id, success = server.Random.Next(100) < errand.Chance };
        // These come even when the errand fails; success adds the gifts rolled when it was
        // offered, which the client has already seen.
        var gifts = (server.Content.Row<ChongWuRenWuPinZhi>(errand.Task)?.drop ?? []).SelectMany(rule => server.Drops.Roll(player.Role, rule));
        answer.rewards.AddRange(player.Give(answer.success ? gifts.Concat(errand.Gifts.Select(static gift => (gift.Key, gift.Value))) : gifts));
        // Set before Describe, so the last answer shows the errand as received. It is then
        // removed, and asking again finds nothing.
        errand.IsCollected = true;
        answer.task = Describe(errand);
        errands.Remove(errand);
        return answer;
    }
}

/// <summary>
/// The errands of one role. Told isn't saved, so it is empty after loading and the client hears of
/// everything.
/// </summary>
public sealed class Errands
{
    /// <summary>When the last ones were offered.</summary>
    public int Day { get; set; }

    /// <summary>Offered, under way, or not collected yet.</summary>
    public List<Errand> All { get; set; } = [];

    /// <summary>What the client knows since its login.</summary>
    [JsonIgnore]
    public HashSet<long> Told { get; } = [];
}

/// <summary>
/// One offer with all that was drawn for it. Foes, fitting pets and gifts are rolled once and kept,
/// so the client sees the same ones each time.
/// </summary>
public sealed class Errand
{
    /// <summary>
    /// Its own number, by which the client asks for it; Task is the row it was made from.
    /// </summary>
    public long Id { get; set; }

    /// <summary>A row of the errands, and a text.</summary>
    public int Task { get; set; }
    public int Name { get; set; }

    /// <summary>
    /// Only shown to the client; the chance goes by the fitting pets, the stars and the quality
    /// that the row asks for.
    /// </summary>
    public List<int> Foes { get; set; } = [];

    /// <summary>Rows of pets: whom it suits, and who went.</summary>
    public List<int> Fitting { get; set; } = [];
    /// <summary>
    /// Empty until Send; then one entry for each pet that went.
    /// </summary>
    public List<int> Sent { get; set; } = [];

    /// <summary>What success brings.</summary>
    public Dictionary<int, long> Gifts { get; set; } = [];

    /// <summary>Per cent.</summary>
    public int Chance { get; set; }

    /// <summary>The second of their return, since 1970; 0 before anybody goes.</summary>
    public int Until { get; set; }
    /// <summary>
    /// True only between the payout and the removal, for the status in that one answer.
    /// </summary>
    public bool IsCollected { get; set; }
}
