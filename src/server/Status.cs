namespace Practice;

/// <summary>Why the server says no: the states that the client has texts for.</summary>
public static class Status
{
    public const int ACCOUNT_INVALID = 2;
    public const int SECURITY_ERROR = 3;
    public const int GOLD_NOT_ENOUGH = 6;
    public const int DIAMOND_NOT_ENOUGH = 7;
    public const int FREEZE = 18;
    public const int ROLE_NOT_IN_RECONNECTING = 91;
    public const int ROLE_NOT_FOUND = 200;
    public const int DUPLICATE_LOGIN = 201;
    public const int TYPE_ID_ERROR = 204;
    public const int ILLEGALITY_NAME = 207;
    public const int ROLE_NAME_HAS_EXIST = 209;
    public const int MAIN_CITY_NOT_OPEN = 308;
    public const int ENERGY_NOT_ENOUGH = 400;
    public const int SKILL_POINT_NOT_ENOUGH = 516;
    public const int DATA_NOT_ENOUGH = 606;
}
