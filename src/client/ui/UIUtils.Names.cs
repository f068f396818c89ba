using GameData;

namespace Game;

public static partial class UIUtils
{
    /// <summary>The name of a career.</summary>
    public static string GetRoleName(int profession) =>
        DataReader<ZhuanZhiJiChuPeiZhi>.Contains(profession) ? GameDataUtils.GetChineseContent(DataReader<ZhuanZhiJiChuPeiZhi>.Get(profession).jobName) : "";
}
