namespace Game;

/// <summary>Carries out a change of scene.</summary>
public partial class Loading
{
    public static readonly Loading Instance = new();

    public void PreloadFinish(int weight) => LoadingRes.finish_resource_num += weight;
}
