using Records;

namespace Game;

/// <summary>
/// Requests from their sending until the answer or refusal comes, or, where nothing follows, until the server has confirmed them.
/// An equal one isn't sent meanwhile: a second press doesn't pay again. When another of its type has come between, it is: on, off and on
/// again must end with on. Main thread only.
/// </summary>
public sealed class RequestsUnderWay
{
    /// <summary>Seconds after which the player sees that something is awaited.</summary>
    private const float Patience = 1;

    /// <summary>Seconds in which a server that can be reached has answered, if it ever does.</summary>
    private const float LongestWait = 10;

    /// <summary>Seconds in which a second press on an entry is taken for impatience, where others may keep the answer back for long.</summary>
    private const float Pause = 2;

    private readonly List<Request> requests = [];
    private bool isMasked;

    public enum Kind
    {
        /// <summary>Arrives once, whatever happens to the link. The player sees when it takes long.</summary>
        Change,

        /// <summary>The same, but the player may go on with other things.</summary>
        Question,

        /// <summary>The player can do nothing else, and a broken link takes it back.</summary>
        Entry,
    }

    public bool IsEmpty => requests.Count == 0;

    /// <param name="isMeant">all of this type without it</param>
    public bool Has<T>(Func<T, bool>? isMeant = null) =>
        requests.Exists(request => request.Type == typeof(T) && (isMeant == null || (request.Record is T record && isMeant(record))));

    public void Send(Type type, object? record, ServerType server, Kind kind)
    {
        var request = new Request(type, record, NetworkService.Instance.Resolve(server), kind);
        if (requests.FindLast(other => other.Type == type)?.IsEqual(request) == true)
        {
            return;
        }
        var packet = kind == Kind.Entry ? PacketType.Entry : PacketType.Data;
        var isEnveloped = kind != Kind.Entry && NetworkManager.Instance.IsEnableAck;
        if (NetworkService.Instance.BeginSend(type, record, request.Server, packet, isEnveloped) is not { } number)
        {
            return;
        }
        if (request.Answer != null || number != 0 || kind == Kind.Entry)
        {
            request.Number = number;
            requests.Add(request);
            ShowMask();
        }
    }

    /// <summary>An answer or a refusal has come. Who handles it can ask for the next at once.</summary>
    public void End(short answer)
    {
        for (var i = 0; i < requests.Count; i++)
        {
            if (requests[i].Answer == answer)
            {
                requests.RemoveAt(i);
                ShowMask();
                return;
            }
        }
    }

    /// <summary>The server has taken all envelopes up to this one.</summary>
    public void Confirm(ServerType server, int number) =>
        requests.RemoveAll(request => request.Answer == null && request.Server == server && request.Number < 0 && request.Number >= number);

    /// <summary>The link is lost, and comes back. Nobody wants to be led into a fight when that took long.</summary>
    public void DropEntries(ServerType server) => Drop(request => request.Server == server && request.Kind == Kind.Entry);

    /// <summary>The link has been closed for good, or begins anew with a login.</summary>
    public void Forget(ServerType server) => Drop(request => request.Server == server);

    /// <summary>So many seconds more have passed.</summary>
    public void Wait(float seconds)
    {
        if (requests.Count == 0)
        {
            return;
        }
        foreach (var request in requests)
        {
            request.Waited += seconds;
            if (NetworkService.Instance.IsHeard(request.Server))
            {
                request.Unanswered += seconds;
            }
        }
        requests.RemoveAll(static request => request.Kind == Kind.Entry && request.Answer == null && request.Waited > Pause);
        if (requests.Find(static request => request.Unanswered > LongestWait) is { } late)
        {
            Log.Error($"{late.Type.Name} isn't answered");
            requests.Remove(late);
        }
        ShowMask();
    }

    private void Drop(Predicate<Request> isMeant)
    {
        if (requests.RemoveAll(isMeant) > 0)
        {
            ShowMask();
        }
    }

    private void ShowMask()
    {
        var isAwaited = requests.Exists(static request => request.IsAwaited);
        if (isAwaited == isMasked)
        {
            return;
        }
        isMasked = isAwaited;
        if (isAwaited)
        {
            WaitUI.OpenUI(0);
        }
        else
        {
            WaitUI.CloseUI(0);
        }
    }

    private sealed class Request(Type type, object? record, ServerType server, Kind kind)
    {
        private readonly byte[] contents = Encode(record);

        public Type Type => type;
        public object? Record => record;
        public ServerType Server => server;
        public Kind Kind => kind;
        public short? Answer { get; } = AnswerTypes.Of(type) is { } answer ? NetworkUtility.GetRecvPacketsType(answer) : null;

        /// <summary>By which the server confirms it, -1 and below; 0 for none.</summary>
        public int Number { get; set; }

        /// <summary>Seconds since it was sent.</summary>
        public float Waited { get; set; }

        /// <summary>Those of them in which the server could answer.</summary>
        public float Unanswered { get; set; }

        public bool IsAwaited => Answer != null && (kind == Kind.Entry || (kind == Kind.Change && Waited > Patience));

        public bool IsEqual(Request other) => type == other.Type && server == other.Server && contents.AsSpan().SequenceEqual(other.contents);

        private static byte[] Encode(object? record)
        {
            using var output = new MemoryStream();
            if (record != null)
            {
                RecordCodec.Encode(output, record);
            }
            return output.ToArray();
        }
    }
}
