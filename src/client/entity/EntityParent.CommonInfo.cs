using Package;

namespace Game;

/// <summary>Values that the server sends under a key, and who wants to know of them.</summary>
public abstract partial class EntityParent
{
    private readonly XDict<KVType.ENUM, List<int>> CommonInfoUpdateTable = new();
    private readonly XDict<int, CommonInfoUpdator> CommonInfoUpdatorMappingTable = new();

    /// <summary>The kinds tell here what they want to know.</summary>
    protected virtual void InitCommonInfoUpdateData()
    {
    }

    protected virtual void AddNetworkCommonInfoChangedListener() =>
        NetworkManager.AddListenEvent<CommonInfoNty>(ChangeCommonInfo, ServerType.Data);

    protected virtual void RemoveNetworkCommonInfoChangedListener() =>
        NetworkManager.RemoveListenEvent<CommonInfoNty>(ChangeCommonInfo, ServerType.Data);

    /// <summary>One callback for all these keys; the same pair a second time changes nothing.</summary>
    public void InitCommonInfoGroupUpdateData(CommonInfoUpdate callback, params KVType.ENUM[]? args)
    {
        if (args is not { Length: > 0 })
        {
            return;
        }
        var updator = new CommonInfoUpdator { Update = callback, ConnectedType = { args } };
        var id = AddCommonInfoUpdator(updator);
        foreach (var key in args)
        {
            if (!CommonInfoUpdateTable.TryGetValue(key, out var ids))
            {
                CommonInfoUpdateTable.Add(key, ids = []);
            }
            if (!ids.Contains(id))
            {
                ids.Add(id);
            }
        }
    }

    /// <returns>the id that it has, or that its equal has already</returns>
    public int AddCommonInfoUpdator(CommonInfoUpdator commonInfoUpdator)
    {
        var place = CommonInfoUpdatorMappingTable.Values.IndexOf(commonInfoUpdator);
        if (place >= 0)
        {
            return CommonInfoUpdatorMappingTable.Keys[place];
        }
        var id = CommonInfoUpdatorMappingTable.Keys.LastOrDefault() + 1;
        CommonInfoUpdatorMappingTable.Add(id, commonInfoUpdator);
        return id;
    }

    public void ChangeCommonInfo(short state, CommonInfoNty? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        else if (down != null)
        {
            HandelCommonInfoChange(down.kvs1, down.kvs2);
        }
    }

    /// <summary>An updator is called once for each of its keys, with what has been gathered for it so far.</summary>
    public void HandelCommonInfoChange(List<CommonKV1> pair1, List<CommonKV2> pair2)
    {
        var numbers = new Dictionary<KVType.ENUM, int>();
        var texts = new Dictionary<KVType.ENUM, string>();
        foreach (var id in GetCommonInfoUpdateList(pair1, pair2))
        {
            numbers.Clear();
            texts.Clear();
            var updator = CommonInfoUpdatorMappingTable[id];
            foreach (var key in updator.ConnectedType)
            {
                if (pair1.FindLast(pair => pair.ck == key) is { } number)
                {
                    numbers[key] = number.cv;
                }
                if (pair2.FindLast(pair => pair.ck == key) is { } text)
                {
                    texts[key] = text.cv;
                }
                updator.Update(numbers, texts);
            }
        }
    }

    /// <summary>The updators that want one of the keys, in the order in which the keys are told.</summary>
    public List<int> GetCommonInfoUpdateList(List<CommonKV1> pair1, List<CommonKV2> pair2) =>
        pair1.Select(pair => pair.ck).Concat(pair2.Select(pair => pair.ck))
            .SelectMany(key => CommonInfoUpdateTable.TryGetValue(key, out var ids) ? ids : [])
            .Distinct()
            .ToList();

    public delegate void CommonInfoUpdate(Dictionary<KVType.ENUM, int> numbers, Dictionary<KVType.ENUM, string> texts);

    /// <summary>Equal are two with the same callback and the same keys in the same order.</summary>
    public sealed class CommonInfoUpdator
    {
        public List<KVType.ENUM> ConnectedType { get; } = [];

        public required CommonInfoUpdate Update { get; init; }

        public override bool Equals(object? other) =>
            other is CommonInfoUpdator updator && updator.Update == Update && updator.ConnectedType.SequenceEqual(ConnectedType);

        public override int GetHashCode() => HashCode.Combine(Update, ConnectedType.Count);
    }
}
