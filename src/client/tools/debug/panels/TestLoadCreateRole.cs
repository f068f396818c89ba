/*
 * Loads the asset whose path is typed in and puts a copy into the scene; the second button turns
 * the main camera off first, the third only turns cameras off.
 */
namespace Game;

/// <summary>A model without the game's cameras, by the path of its asset.</summary>
public class TestLoadCreateRole : GuiPanel
{
    private string nameText = "";

    protected override void OnGUI()
    {
        nameText = TextField(new Rect(10, 10, 300, 50), nameText);
        if (Button(new Rect(320, 10, 50, 50), "加载"))
        {
            Load();
        }
        if (Button(new Rect(380, 10, 50, 50), "加载2"))
        {
            CamerasMgr.CameraMain?.Enabled = false;
            Load();
        }
        if (Button(new Rect(440, 10, 100, 50), "Rolecreate"))
        {
            CamerasMgr.CameraUI.Enabled = false;
            CamerasMgr.CameraMain?.Enabled = false;
        }
    }

    private void Load()
    {
        // Comes before the load, so the UI camera goes off even if the path yields no scene
        // object.
        CamerasMgr.CameraUI.Enabled = false;
        if (AssetLoader.LoadAssetNow(nameText, typeof(SceneObject)) is SceneObject template)
        {
            Instantiate(template);
        }
    }
}
