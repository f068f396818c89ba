/*
 * Draws a text field and a grid of buttons that print or release what the asset managers hold,
 * switch the log, or search the interface for a picture; the text serves as the argument of some.
 */
namespace Game;

/// <summary>What the asset managers hold, and what goes when it is released.</summary>
public class AssetRefTest : GuiPanel
{
    private string m_input = "";

    protected override void OnGUI()
    {
        // Read before the buttons, so a press works with the text of this very call.
        m_input = TextField(GetRect(0), m_input);
        Act(1, "AssetManager日志", () => AssetManager.PrintMessage(m_input));
        Act(2, "AssetOfTPManager日志", static () => AssetManager.AssetOfTPManager.Instance.PrintMessage());
        Act(3, "AssetManager\nRef", () => AssetManager.PrintMessageRef(m_input));
        Act(4, "AssetOfTPManager\nRef", static () => AssetManager.AssetOfTPManager.Instance.PrintMessageRef());
        Act(5, "AssetOfTPManager\n清除列表 ", static () => AssetManager.AssetOfTPManager.Instance.ReleaseAll());
        Act(6, "AssetManager\n清除列表 ", AssetManager.ReleaseAll);
        Act(7, "UIManager\n清除列表 ", UIManagerControl.Instance.ClearAllUI);
        Act(8, "释放未引用资源", static () => AssetLoader.UnloadUnusedAssets(static () => { }));
        Act(9, "删除UI", static () => Destroy(UINodesManager.UIRoot!.SceneObject));
        Act(10, "日志开", static () => SystemConfig.LogSetting(true));
        Act(11, "日志关", static () => SystemConfig.LogSetting(false));
        Act(12, "查找引用Image", FindImages);
    }

    /// <summary>
    /// Two columns, filled row by row: slot 3 lies at 180, 150. Slot 0 is the text field, so
    /// buttons start at 1.
    /// </summary>
    private static Rect GetRect(int i) => new(i % 2 * 160 + 20, i / 2 * 50 + 100, 150, 45);

    private void Act(int slot, string caption, Action act)
    {
        if (Button(GetRect(slot), caption))
        {
            act();
        }
    }

    /// <summary>Who shows a picture of this name.</summary>
    private void FindImages()
    {
        // An empty text is contained in each name and would list every image that has a picture.
        if (m_input.Length == 0)
        {
            return;
        }
        foreach (var image in UINodesManager.UIRoot!.GetComponentsInChildren<Image>(true))
        {
            // Any missing link in the chain gives null, which isn't true, so such images are
            // passed over.
            if (image.Sprite?.Texture?.Name.Contains(m_input, StringComparison.OrdinalIgnoreCase) == true)
            {
                Log.Error("image.transform.name = " + image.Name);
            }
        }
    }
}
