namespace Game;

public static class BaseAttrConst
{
    public const double Permillage = 0.001;

    public const double Thousand = 1000.0;
    public const double One_Hundred_Thousandth = 0.00001;
    public const double Hundred_Thousand = 100000.0;

    /// <summary>The steps of large numbers where they are counted in ten thousands.</summary>
    public const double Ten_Thousand = 10000.0;
    public const double Hundred_Million = 100000000.0;
    public const double Thousand_Billion = 1000000000000.0;

    /// <summary>The steps of K, M and B.</summary>
    public const double T_Thousand = 1000.0;
    public const double M_Million = 1000000.0;
    public const double B_Billion = 1000000000.0;

    /// <summary>From centimetres to metres a second.</summary>
    public const float LogicMoveSpeedFixFactor = 0.01f;

    /// <summary>From per mille to a factor.</summary>
    public const float LogicActSpeedFixFactor = 0.001f;
}
