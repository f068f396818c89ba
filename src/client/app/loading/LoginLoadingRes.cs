namespace Game;

/// <summary>What the login prepares: counted in units, shown as one bar.</summary>
public static partial class LoginLoadingRes
{
    public static int total_res_count;

    private static int finish_res_count;

    public static void Init(SceneObject host) => finish_res_count = total_res_count = 0;

    public static bool IsPreloadEnd() => finish_res_count >= total_res_count;

    public static void PreloadResourceFinish() => finish_res_count++;

    public static void PreAwake()
    {
    }

    public static void Uninit()
    {
    }
}
