/*
 * Holds the pieces, clips, skeletons and drawings that the model sources and writers share through
 * one instance. Pieces, clips and skeletons are read on first use and then kept, so a build that
 * needs none of them doesn't read them.
 */
namespace ContentBuilder;

/// <summary>What all models are made with, read once.</summary>
public sealed class ModelKit
{
    public const string PieceFolder = "models/pieces";
    public const string SkeletonFolder = "models/skeletons";

    private readonly Lazy<Pieces> pieces;
    private readonly Lazy<Dictionary<string, BoneSet>> skeletons;
    private readonly Lazy<ClipLibrary> clips;

    public ModelKit(SourceFolder folder, ViewKit views)
    {
        Views = views;
        Drawings = new DrawingSet(folder);
        pieces = new(() => new Pieces(folder, PieceFolder));
        clips = new(() => new ClipLibrary(folder));
        // Skeletons from all files share one set of names; a name used twice makes ToDictionary
        // throw when Skeletons is first asked for.
        skeletons = new(() => folder.Files(SkeletonFolder, ".txt")
            .SelectMany(file => MarkupReader.Read(folder, file))
            .ToDictionary(s => s.Name, s => new BoneSet(s)));
    }

    public ViewKit Views { get; }

    public DrawingSet Drawings { get; }

    public Pieces Pieces => pieces.Value;

    public ClipLibrary Clips => clips.Value;

    public IReadOnlyDictionary<string, BoneSet> Skeletons => skeletons.Value;

    public BoneSet FindSkeleton(string name, Element at) => Skeletons.GetValueOrDefault(name)
        ?? throw at.Wrong($"there is no skeleton '{name}'; there are {string.Join(", ", Skeletons.Keys)}");
}
