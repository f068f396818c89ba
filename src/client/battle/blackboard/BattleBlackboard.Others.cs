using Package;

namespace Game;

/// <summary>How those fare who fight beside the player: mates and pets.</summary>
public partial class BattleBlackboard
{
    /// <summary>As many mates as the interface has places for.</summary>
    private const int MaxMates = 2;

    private readonly List<long> allAttendPet = [];
    private readonly List<long> allFusePet = [];
    private bool isAllPetAlive = true;

    /// <summary>The lowest that one of them had, of 1.</summary>
    private float petLowestHPPercentage = 1;

    public XDict<long, PlayerData> PlayerDatas { get; } = new();

    /// <summary>By its place among the player's pets: how long it stays.</summary>
    public XDict<int, KeyValuePair<float, DateTime>> PetCD { get; } = new();

    /// <summary>Hit points and their limit; the dead are told by <see cref="IsAllPetAlive"/>.</summary>
    public (long Hp, long HpLmt) PetHpMessage
    {
        set
        {
            if (value is { Hp: >= 1, HpLmt: >= 1 })
            {
                petLowestHPPercentage = MathF.Min(petLowestHPPercentage, (float)((double)value.Hp / value.HpLmt));
            }
        }
    }

    /// <summary>In percent.</summary>
    public float PetLowestHPPercentage => petLowestHPPercentage * 100;

    /// <summary>False also when no pet took part.</summary>
    public bool IsAllPetAlive
    {
        get => isAllPetAlive && allAttendPet.Count > 0;
        set
        {
            isAllPetAlive = value;
            if (!value)
            {
                petLowestHPPercentage = 0;
            }
        }
    }

    public bool IsAllMateAlive => !SelfDead && IsAllPetAlive;

    /// <summary>A pet of the player takes part.</summary>
    public long AttendPet
    {
        set => AddOnce(allAttendPet, value);
    }

    /// <summary>The player has changed into one.</summary>
    public long PetFuseElement
    {
        set => AddOnce(allFusePet, value);
    }

    // Their types.

    public List<int> AllAttendPet => GetTypes(allAttendPet);

    public List<int> AllFusePet => GetTypes(allFusePet);

    public void SetTeamMateProperty(long id, int head, string name, int level, int vipLevel, long hp, long hpLmt)
    {
        if (!PlayerDatas.TryGetValue(id, out var mate))
        {
            if (PlayerDatas.Count >= MaxMates)
            {
                return;
            }
            PlayerDatas.Add(id, mate = new PlayerData(PlayerDatas.Count, id));
            View?.SetPlayerID(mate.Index, id);
        }
        (mate.PlayerHead, mate.PlayerName, mate.PlayerLv, mate.PlayerVipLv, mate.PlayerHp, mate.PlayerHpLmt) = (head, name, level, vipLevel, hp, hpLmt);
        if (View is { } view)
        {
            view.SetPlayerHead(mate.Index, head);
            view.SetPlayerName(mate.Index, name);
            view.SetPlayerLevel(mate.Index, level);
            view.SetPlayerVipLv(mate.Index, vipLevel);
            view.SetPlayerHp(mate.Index, hp, hpLmt);
        }
    }

    /// <summary>He has left the fight; the others move up.</summary>
    public void RemoveTeamMate(long id)
    {
        if (!PlayerDatas.ContainsKey(id))
        {
            return;
        }
        PlayerDatas.Remove(id);
        var place = 0;
        foreach (var mate in PlayerDatas.Values)
        {
            mate.Index = place++;
        }
        View?.SetPlayers();
    }

    /// <param name="cd">a length of 0 says that it has left</param>
    public void SetPetCountDown(int index, KeyValuePair<float, DateTime> cd)
    {
        if (cd.Key != 0)
        {
            PetCD.AddOrReplace(index, cd);
            View?.SetPetCountDown(index, cd.Key, GetRemaining(cd));
        }
        else if (PetCD.ContainsKey(index))
        {
            PetCD.Remove(index);
            View?.ResetPetCountDown(index);
        }
    }

    private static void AddOnce(List<long> pets, long id)
    {
        if (!pets.Contains(id))
        {
            pets.Add(id);
        }
    }

    private static List<int> GetTypes(List<long> pets) =>
        [.. pets.Select(PetManager.Instance.GetPetInfo).OfType<PetInfo>().Select(static pet => pet.petId)];

    private void ResetOthers()
    {
        PlayerDatas.Clear();
        PetCD.Clear();
        allAttendPet.Clear();
        allFusePet.Clear();
        isAllPetAlive = true;
        petLowestHPPercentage = 1;
    }

    /// <summary>A mate.</summary>
    /// <param name="index">the place in the interface</param>
    public class PlayerData(int index, long id)
    {
        public int Index { get; set; } = index;

        public long PlayerID { get; } = id;

        /// <summary>An icon.</summary>
        public int PlayerHead { get; set; }

        public string PlayerName { get; set; } = "";

        public int PlayerLv { get; set; }

        public int PlayerVipLv { get; set; }

        public long PlayerHp { get; set; }

        public long PlayerHpLmt { get; set; }
    }
}
