/*
 * Holds the states an animator can be in, finds them by hash, and reads and writes them together
 * with their clips. The constructor enters each state in a map under two hashes, and both Find
 * methods end there. In the binary form the clips come first and a state refers to its clip by
 * index, so Read and Write must keep the same order of fields.
 */
namespace Engine;

/// <summary>A clip that an animator can be in, under a name of its own.</summary>
public sealed record AnimationState(string Name, AnimationClip Clip)
{
    public float Speed { get; init; } = 1;

    public string Tag { get; init; } = "";

    /// <summary>
    /// Computed once from the constructor's Name, so a renamed state has to be built with the
    /// constructor and not as a "with" copy.
    /// </summary>
    internal int NameHash { get; } = Animator.StringToHash(Name);

    internal int PathHash { get; } = Animator.StringToHash("Base Layer." + Name);
}

/// <summary>The states of a kind of model or view. An animator begins with the first.</summary>
public sealed class AnimationController : EngineObject
{
    private const uint Kind = 0x314C5443; // CTL1

    private readonly Dictionary<int, AnimationState> byHash = [];

    public AnimationController(params AnimationState[] states)
    {
        States = states;
        foreach (var state in states)
        {
            // Of two states with the same name, the later one is found, though States keeps both.
            byHash[state.NameHash] = state;
            byHash[state.PathHash] = state;
        }
    }

    public AnimationState[] States { get; }

    /// <summary>Each clip once, in the order of the states.</summary>
    public IEnumerable<AnimationClip> Clips => States.Select(static s => s.Clip).Distinct();

    /// <summary>
    /// "Run" and "Base Layer.Run" lead to the same state; an unknown name gives null.
    /// </summary>
    public AnimationState? Find(string name) => Find(Animator.StringToHash(name));

    public AnimationState? Find(int hash) => byHash.GetValueOrDefault(hash);

    public static AnimationController Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        var clips = new AnimationClip[reader.ReadCount(20)];
        for (var i = 0; i < clips.Length; i++)
        {
            clips[i] = AnimationClip.Read(reader);
        }
        var states = new AnimationState[reader.ReadCount(10)];
        for (var i = 0; i < states.Length; i++)
        {
            var stateName = reader.ReadString();
            var clip = reader.ReadInt32();
            // Checked before the index is used, so that a bad one is reported with the names of
            // the state and controller.
            AssetData.Require(clip >= 0 && clip < clips.Length, $"the state '{stateName}' of '{name}' has no clip");
            // Initialisers run in the order written, so Speed is read before Tag, just as Write
            // stores them.
            states[i] = new AnimationState(stateName, clips[clip]) { Speed = reader.ReadSingle(), Tag = reader.ReadString() };
        }
        return new AnimationController(states) { Name = name };
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        // The same list gives the clips and their indices: states with clips A, B, A store A and
        // B, then 0, 1, 0.
        var clips = Clips.ToList();
        writer.Write(clips.Count);
        foreach (var clip in clips)
        {
            clip.Write(writer);
        }
        writer.Write(States.Length);
        foreach (var state in States)
        {
            writer.Write(state.Name);
            writer.Write(clips.IndexOf(state.Clip));
            writer.Write(state.Speed);
            writer.Write(state.Tag);
        }
    }
}
