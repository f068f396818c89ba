/*
 * Checks the model side of data binding without a screen: change messages, access to members by
 * name, value conversion, colours, an observable list, ancestor search and circular arrays. Bag is
 * the observable object under test; its setters go through Set, which leads to the OnBindingUpdate
 * messages that Hear writes into heard. Tests then compare heard, or Bag.Done for called methods,
 * with an exact sequence, so order and repetition count as much as content.
 */
using System.Collections;

namespace Game.Tests;

public sealed class ModelTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for every test case, so host, heard and bag start
    /// fresh and need no reset.
    /// </summary>
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<string> heard = [];
    private readonly Bag bag = new();

    private enum Kind
    {
        /// <summary>
        /// The value differs from the member's position, so converting the number 3 shows that the
        /// value is used and not an index.
        /// </summary>
        Open = 3,
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void EverySettingIsToldInOrder()
    {
        ObservableMessage kept = null;
        // Hear is attached twice on purpose. Two assignments of 1 give four entries, which also
        // shows that setting an equal value is still told. Removing Hear once leaves one copy, so
        // Count = 2 adds only a fifth.
        bag.OnBindingUpdate += Hear;
        bag.OnBindingUpdate += message => kept = message;
        bag.OnBindingUpdate += Hear;
        (bag.Count, bag.Count) = (1, 1);
        bag.OnBindingUpdate -= Hear;
        bag.Count = 2;
        Assert.Equal(["Count 1", "Count 1", "Count 1", "Count 1", "Count 2"], heard);
        Assert.Equal((bag, "BindingMessage Count 2"), (kept.Sender, kept.ToString()));

        // After Dispose the property still stores 3, but nothing more is heard and reading by name
        // gives null. The command must pass without an exception.
        bag.Dispose();
        bag.Count = 3;
        bag.Command(nameof(Bag.Put), 1);
        Assert.Equal((5, 3, null), (heard.Count, bag.Count, bag.GetValue(nameof(Bag.Count))));
    }

    [Fact]
    public void AChangeWithinAChangeHidesNothing()
    {
        // Setting Label inside the handler sends a second message before the first has reached
        // Hear, hence Label comes before Count. The name check keeps the nested message from
        // setting Label again.
        bag.OnBindingUpdate += message =>
        {
            if (message.Name == nameof(Bag.Count))
            {
                bag.Label = "full";
            }
        };
        bag.OnBindingUpdate += Hear;
        bag.Count = 9;
        Assert.Equal(["Label full", "Count 9"], heard);
    }

    [Fact]
    public void NamesReadAndCommandMembers()
    {
        // Command sets a property or calls a method, converting the argument first: "12" becomes
        // 12 for Count and "3" becomes 3 for Put. Empty has no parameter, so its argument is
        // dropped.
        bag.Command(nameof(Bag.Count), "12");
        bag.Command(nameof(Bag.Put), "3");
        bag.Command(nameof(Bag.Empty), "not asked for");
        Assert.Equal("put 3, empty", bag.Done);
        Assert.Equal((12, "put 3, empty", 4), (bag.GetValue(nameof(Bag.Count)), bag.GetValue(nameof(Bag.Done)), bag.GetValue(nameof(Bag.Next), "3")));
        Assert.Null(bag.GetValue("Missing"));
        Assert.Throws<FormatException>(() => bag.Command(nameof(Bag.Count), 1.5f));

        // The recorder starts only now, and Single demands exactly one error from the unknown
        // command.
        using var log = new LogRecorder();
        bag.Command("Missing");
        Assert.Equal("Member not found ! Missing Bag", log.Errors.Single());
    }

    [Fact]
    public void ARoutineRunsOverFrames()
    {
        // The routine runs to its first yield within Command itself; the rest needs a frame of the
        // host.
        bag.Command(nameof(Bag.Sort), 2);
        Assert.Equal("sort 2", bag.Done);
        host.Step(0.1f);
        Assert.Equal("sort 2, sorted", bag.Done);
    }

    [Fact]
    public void ValuesTurnIntoWhatAMemberWants()
    {
        // Rows whose expected value is null are conversions that give up quietly: text to Vector2,
        // a missing type, a missing value.
        foreach (var (type, value, expected) in new (Type, object, object)[]
        {
            (typeof(int), "12", 12),
            (typeof(int), 12L, 12),
            (typeof(string), 5, "5"),
            (typeof(string), 1.5f, "1.5"),
            (typeof(bool), "TRUE", true),
            (typeof(double), 0.5f, 0.5),
            (typeof(short), "7", (short)7),
            (typeof(Kind), "Open", Kind.Open),
            (typeof(Kind), 3, Kind.Open),
            (typeof(object), this, this),
            (typeof(Vector2), "1,2", null),
            (null, 1, null),
            (typeof(int), null, null),
        })
        {
            Assert.Equal(expected, ConverterHelper.ConvertTo(type, value));
        }
        // The static type of the argument matters. A plain float is cut toward zero, so -2.9 gives
        // -2, while a float boxed as object is refused for int.
        Assert.Equal(-2, ConverterHelper.ConvertTo(typeof(int), -2.9f));
        Assert.Throws<FormatException>(() => ConverterHelper.ConvertTo(typeof(int), (object)1.5f));
        // Enum names are matched with case, unlike the bool text "TRUE" above.
        Assert.Throws<ArgumentException>(() => ConverterHelper.ConvertTo(typeof(Kind), "open"));
    }

    [Fact]
    public void ColoursAreWrittenAndRead()
    {
        var orange = new Color(1, 0.5f, 0, 1);
        Assert.Equal("1,0.5,0,1", orange.Serialize());
        Assert.Equal(orange, ColorExt.Deserialize(orange.Serialize()));
        // Hex digits are read in either case and written in capitals; a leading # is not accepted.
        Assert.Equal("FF8000", ColorExt.ColorToHex(ColorExt.HexToColor("ff8000")));
        Assert.Throws<FormatException>(() => ColorExt.HexToColor("#ff8000"));
    }

    [Fact]
    public void ACollectionTellsWhatChanged()
    {
        var rows = new ObservableCollection<string>(["a", "b", "a"]);
        // This first Release leaves the three rows in place; the one further down, made with
        // listeners attached, tells "clear" and leaves nothing at index 0.
        rows.Release();
        Assert.Equal(3, rows.Count);
        rows.OnObjectAdd += row => heard.Add($"object {row}");
        rows.OnAdd += row => heard.Add($"add {row} as {rows.Count}");
        rows.OnRemove += row => heard.Add($"remove {row}");
        rows.OnClear += () => heard.Add("clear");
        // OnAdd runs when the row is already counted, hence "as 4", and before OnObjectAdd,
        // although that was attached first. Remove takes out only the first "a" and tells nothing
        // for a missing row.
        rows.Add("c");
        rows.Remove("a");
        rows.Remove("missing");
        Assert.Equal(["b", "a", "c"], rows.GetObjects());
        rows.Release();
        Assert.Equal(["add c as 4", "object c", "remove a", "clear"], heard);
        Assert.Null(rows.GetItem(0));
    }

    [Fact]
    public void TheNearestAncestorCountsWithinReach()
    {
        var top = new SceneObject("Top", typeof(BindingContext)).Transform;
        var last = top;
        // Child "0" lies one step below top and "31" lies 32 steps below. From there
        // GetTransformRoot gives null, while from "30", 31 steps below, it still reaches top.
        for (var i = 0; i < 32; i++)
        {
            var child = new SceneObject($"{i}").Transform;
            child.SetParent(last, false);
            last = child;
        }
        Assert.Null(last.GetComponenetInParent<BindingContext>());
        Assert.NotNull(last.GetComponenetInParent<BindingContext>(true));
        // The search starts at the parent, so the context on top itself is not found.
        Assert.Null(top.GetComponenetInParent<BindingContext>(true));
        Assert.Equal((null, top), (last.GetTransformRoot(), last.Parent.GetTransformRoot()));
        Assert.Equal("7", top.FindChildByName("7").Name);
    }

    [Fact]
    public void ArraysAreCircles()
    {
        string[] letters = ["A", "B", "C"];
        // An unknown letter acts like a place before the first: Next gives "A" and Back wraps to
        // "C". Null is a case of its own and gives the first letter.
        Assert.Equal(["A", "C", "A", "C"], [letters.Next("C"), letters.Back("A"), letters.Next("?"), letters.Back("?")]);
        Assert.Equal("A", letters.Back(null));
    }

    private void Hear(ObservableMessage message) => heard.Add($"{message.Name} {message.Value}");

    public class Bag : ObservableObject
    {
        public string Done = "";

        public int Count { get; set => Set(ref field, value); }

        public string Label { get; set => Set(ref field, value); }

        public void Put(int count) => Add($"put {count}");

        public void Empty() => Add("empty");

        public int Next(int number) => number + 1;

        public IEnumerator Sort(int by)
        {
            Add($"sort {by}");
            yield return null;
            Add("sorted");
        }

        /// <summary>
        /// Joins the calls with commas, so put and empty read "put 3, empty".
        /// </summary>
        private void Add(string done) => Done += Done.Length == 0 ? done : $", {done}";
    }
}
