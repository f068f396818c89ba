namespace Game;

/// <summary>How much each kind of asset moves the loading bar, and how much of each kind is done.</summary>
public static class ResWeight
{
    public const int weight_deal_actions = 10;
    public const int weight_mainscene = 600;
    public const int weight_async_release = 100;
    public const int weight_model = 50;
    public const int weight_fx = 10;
    public const int weight_uiprefab = 20;
    public const int weight_uiatlas = 20;
    public const int weight_spine = 20;

    public enum ResType
    {
        none = 0,
        model = 1,
        fx = 2,
        uiprefab = 3,
        uiatlas = 4,
        spine = 5,
    }

    public static int total_model { get; set; }

    public static int total_fx { get; set; }

    public static int total_spine { get; set; }

    public static int total_uiprefab { get; set; }

    public static int total_uiatlas { get; set; }

    public static int loaded_model { get; set; }

    public static int loaded_fx { get; set; }

    public static int loaded_uiprefab { get; set; }

    public static int loaded_uiatlas { get; set; }

    public static int loaded_spine { get; set; }

    public static bool IsLoadFinished(ResType type) => type switch
    {
        ResType.model => loaded_model >= total_model,
        ResType.fx => loaded_fx >= total_fx,
        ResType.uiprefab => loaded_uiprefab >= total_uiprefab,
        ResType.uiatlas => loaded_uiatlas >= total_uiatlas,
        ResType.spine => loaded_spine >= total_spine,
        _ => Unknown(type) != 0,
    };

    public static void LoadSuccess(ResType type)
    {
        switch (type)
        {
            case ResType.model:
                loaded_model += weight_model;
                break;
            case ResType.fx:
                loaded_fx += weight_fx;
                break;
            case ResType.uiprefab:
                loaded_uiprefab += weight_uiprefab;
                break;
            case ResType.uiatlas:
                loaded_uiatlas += weight_uiatlas;
                break;
            case ResType.spine:
                loaded_spine += weight_spine;
                break;
            default:
                Unknown(type);
                break;
        }
    }

    public static int GetWeight(ResType type) => type switch
    {
        ResType.model => weight_model,
        ResType.fx => weight_fx,
        ResType.uiprefab => weight_uiprefab,
        ResType.uiatlas => weight_uiatlas,
        ResType.spine => weight_spine,
        _ => Unknown(type),
    };

    public static void ResetAll()
    {
        total_model = total_fx = total_spine = total_uiprefab = total_uiatlas = 0;
        loaded_model = loaded_fx = loaded_spine = loaded_uiprefab = loaded_uiatlas = 0;
    }

    private static int Unknown(ResType type)
    {
        Log.Info("no contains type, type = " + type);
        return 0;
    }
}
