/*
 * Finds buttons without effect by comparing what is on screen before and after a click. On each
 * turn Look takes one button from Next, has the player click it and compares the snapshots that
 * See makes. When no button is left, it hides a window that was opened on the way and goes on with
 * the rest, until only the windows of the beginning remain or the turns run out.
 */
using System.Text.RegularExpressions;
using Engine;
using Game;
using Play;

namespace Drive;

/// <summary>
/// Presses the buttons of an open window, and of those that it opens, and names the ones after which all looks as before.
/// Of a list's rows the first stands for all. What leads out of the town isn't pressed.
/// </summary>
internal sealed partial class DeadButtons(Person player)
{
    /// <summary>
    /// Hiding a window uses up a turn too, so Look comes to an end even if windows keep opening.
    /// </summary>
    private const int Most = 60;

    private static readonly string[] Known = ["TownUI/", "CurrenciesUI/", "ChatTipUI/"];

    /// <summary>
    /// Kept between calls of Look, so what was pressed from one entrance isn't pressed again from
    /// another.
    /// </summary>
    private readonly HashSet<string> pressed = [];

    public void Look(string entrance)
    {
        var own = Open().ToHashSet();
        for (var i = 0; i < Most; i++)
        {
            if (Next() is not { } button)
            {
                if (Open().FirstOrDefault(view => !own.Contains(view) && view != "ToastUI") is not { } other)
                {
                    return;
                }
                UIManagerControl.Instance.HideUI(other);
                player.Step(10);
                continue;
            }
            var (name, words) = (PathOf(button), WordsOf(button));
            var first = See();
            player.Step(8);
            var before = See();
            player.Click((RectTransform)button.Transform);
            player.Step(15);
            var after = See();
            // Leaves the entries found in only one of the two snapshots: a text going from 3 to 4
            // leaves both its old and its new entry.
            after.SymmetricExceptWith(before);
            after.ExceptWith(first.Except(before)); // what changes by itself
            // Holds for an empty set as well; a clock going from 0:59 to 0:58 doesn't count as a
            // change.
            if (after.All(change => Numbers().IsMatch(change)))
            {
                Console.WriteLine($"{entrance}: nothing comes of {name} {words}");
            }
            if (!Open().Any())
            {
                Console.WriteLine($"{entrance}: nothing is open after {name} {words}");
                return;
            }
        }
    }

    /// <summary>
    /// The call of pressed.Add must stay last, because it marks the button: one that is out of
    /// reach now has to remain free for a later turn.
    /// </summary>
    private ButtonCustom? Next() => EngineObject.FindObjectsOfType<ButtonCustom>().FirstOrDefault(button =>
        button.IsActiveAndEnabled
        && PathOf(button) is var path && !Known.Any(path.Contains) && !Closes().IsMatch(path) && !Leaves().IsMatch(WordsOf(button))
        && Person.IsWithinReach((RectTransform)button.Transform)
        && pressed.Add(Rows().Replace(path, "Item")));

    private static IEnumerable<string> Open() => EngineObject.FindObjectsOfType<UIBase>().Where(static view => view.isVisible).Select(static view => view.prefabName);

    /// <summary>All that one sees, but for how far it has moved.</summary>
    private static HashSet<string> See() =>
    [
        .. EngineObject.FindObjectsOfType<Text>().Where(text => text.IsActiveAndEnabled).Select(text => $"{PathOf(text)}={text.Content}"),
        .. EngineObject.FindObjectsOfType<Image>().Where(image => image.IsActiveAndEnabled).Select(image => $"{PathOf(image)}={image.Sprite?.Name}{image.Color}"),
    ];

    private static string WordsOf(Component button) => button.SceneObject.GetComponentInChildren<Text>()?.Content ?? "";

    /// <summary>
    /// The topmost ancestor is left out: B under A under the root gives A/B.
    /// </summary>
    private static string PathOf(Component part)
    {
        var path = part.Transform.Name;
        for (var above = part.Transform.Parent; above?.Parent is { } next; above = next)
        {
            path = $"{above.Name}/{path}";
        }
        return path;
    }

    /// <summary>
    /// List/Item3/Buy and List/Item 4/Buy both become List/Item/Buy, but TabItem3 keeps its number,
    /// so tabs are told apart.
    /// </summary>
    [GeneratedRegex(@"(?<!Ta[bg])Item ?\d+")]
    private static partial Regex Rows();

    [GeneratedRegex("(Close|Back|Cancel|Mask)[^/]*$", RegexOptions.IgnoreCase)]
    private static partial Regex Closes();

    [GeneratedRegex("[挑战开始匹配进入前往抓出发登录切换退创建]{2}|挖宝|报名")]
    private static partial Regex Leaves();

    [GeneratedRegex(@"\d+:\d\d")]
    private static partial Regex Numbers();
}
