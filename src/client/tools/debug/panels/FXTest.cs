/*
 * Plays the effect whose number is typed in, at the origin and without rotation.
 */
namespace Game;

/// <summary>An effect in the middle of the scene.</summary>
public class FXTest : GuiPanel
{
    private string input = "";

    protected override void OnGUI()
    {
        input = TextField(new Rect(100, 100, 100, 100), input);
        // Anything but a whole number from 1 up is passed over.
        if (Button(new Rect(200, 100, 100, 100), "play") && int.TryParse(input, out var effect) && effect >= 1)
        {
            FXManager.Instance.PlayFX(effect, null, Vector3.Zero, Quaternion.Identity);
        }
    }
}
