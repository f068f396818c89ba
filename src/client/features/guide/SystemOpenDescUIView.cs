using GameData;

namespace Game;

/// <summary>What the next feature is, and what the role still lacks for it.</summary>
public class SystemOpenDescUIView : UIBase<SystemOpenDescUIView>
{
    private const int LevelText = 530533;
    private const int MissingText = 530534;

    public void RefreshUI(SystemOpen dataSO)
    {
        ResourceManager.SetSprite(FindComponent<Image>("DescIcon"), GameDataUtils.GetIcon(dataSO.icon));
        FindComponent<Text>("DescTip").Content = Words.Of(dataSO.description2);
        var level = EntityWorld.Instance.EntSelf?.Lv ?? 0;
        var (first, second) = level < dataSO.level
            ? (Words.Of(LevelText, dataSO.level), Words.Of(MissingText, dataSO.level - level))
            : (SystemOpenProgressManager.DescribeTask(dataSO), "");
        FindComponent<Text>("LockTip1").Content = first;
        FindComponent<Text>("LockTip2").Content = second;
    }
}
