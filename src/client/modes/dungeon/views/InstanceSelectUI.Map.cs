using GameData;
using Package;

namespace Game;

/// <summary>The islands behind the stages, one for each chapter reached, and the swipes from chapter to chapter.</summary>
public partial class InstanceSelectUI
{
    /// <summary>Pixels after which the row has faded most.</summary>
    private const float dragOffsetMax = 100;
    private const float SwipeShare = 0.7f;
    private const float FaintestRow = 0.3f;
    private const float BackTime = 0.2f;

    private float dragOffsetCache;

    private void ShowIslands()
    {
        var reached = Chapters.FindIndex(chapter => chapter.dungeons.Exists(dungeon => !dungeon.clearance));
        var shown = reached < 0 ? Chapters : Chapters.Take(reached + 1);
        var islands = FindTransform("Islands");
        foreach (var old in islands.ToList())
        {
            EngineObject.Destroy(old.SceneObject);
        }
        foreach (var row in shown.Select(chapter => DataReader<ZhuXianZhangJiePeiZhi>.Get(chapter.chapterId)))
        {
            if (row is { mainSenceIcon: not 0 })
            {
                AddIsland(islands, row);
            }
        }
    }

    private void AddIsland(Transform islands, ZhuXianZhangJiePeiZhi row)
    {
        var island = new SceneObject(row.id.ToString());
        island.Transform.SetParent(islands, false);
        var picture = island.AddComponent<Image>();
        ResourceManager.SetSprite(picture, GameDataUtils.GetIcon(row.mainSenceIcon));
        picture.SetNativeSize();
        island.Transform.LocalPosition = new Vector3(row.mainSenceIconPoint[0], row.mainSenceIconPoint[1], 0);
        island.AddComponent<ButtonCustom>().onClickCustom = _ => RefreshUI(row.chapterOrder, (DungeonType.ENUM)row.chapterType);
    }

    private void ListenToSwipes()
    {
        var place = EventTriggerListener.Get(FindTransform("TouchPlace").SceneObject);
        var row = FindComponent<BaseTweenAlphaBaseTime>("InstancesSelector");
        place.onBeginDrag = _ => dragOffsetCache = 0;
        place.onDrag = move =>
        {
            dragOffsetCache += move.Delta.X;
            row.SetAlpha(MathF.Max(FaintestRow, (dragOffsetMax - MathF.Abs(dragOffsetCache)) / dragOffsetMax));
        };
        place.onEndDrag = _ =>
        {
            row.TweenAlphaToDst(1, 0, BackTime);
            if (dragOffsetCache > SwipeShare * dragOffsetMax && HasChapterBefore)
            {
                ShowChapterBefore();
            }
            else if (dragOffsetCache < -SwipeShare * dragOffsetMax)
            {
                ShowNextChapter();
            }
        };
    }
}
