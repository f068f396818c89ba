/*
 * Reads a shader file into names, passes, defaults and shared code, and builds the engine's Shader
 * from them. Read cuts the file into blocks, each a line with @ and the code below it, and Take
 * sorts them into the fields. Passes are kept as text until Make, because the vertex program and
 * the shared code are complete only when the whole file has been read. Mistakes in the markup are
 * thrown with the file and the line.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// A shader as people write it: GLSL between lines that begin with @. What stands before the first pass belongs to all of
/// them; a piece brings the vertex program and what it hands on.
/// </summary>
public sealed class ShaderFile
{
    private const string Pieces = "shaders/pieces/";

    private readonly SourceFolder folder;
    private readonly string file;
    private readonly List<(int[] Numbers, string Options, string Code)> passes = [];
    private readonly Dictionary<string, Vector4> defaults = [];
    private string vertex = "";
    private string shared = "";
    private int queue = Shader.OpaqueQueue;

    private ShaderFile(SourceFolder folder, string file) => (this.folder, this.file) = (folder, file);

    /// <summary>The first is the shader's own.</summary>
    public List<string> Names { get; } = [];

    public static ShaderFile Read(SourceFolder folder, string file)
    {
        var shader = new ShaderFile(folder, file);
        var lines = folder.ReadLines(file);
        for (var i = 0; i < lines.Length;)
        {
            // The line number for messages counts from 1, while i already points at the line after
            // the @.
            var (at, line) = (i + 1, lines[i++]);
            // Each line of code gets one line break, so counting the breaks tells how many lines
            // to skip. A file must begin with a line Take knows: text before the first @, even an
            // empty line, is refused there.
            var code = string.Concat(lines.Skip(i).TakeWhile(static l => !l.StartsWith('@')).Select(static l => l + "\n"));
            i += code.Count(static c => c == '\n');
            shader.Take(at, line, code);
        }
        return shader.Names.Count > 0 && shader.passes.Count > 0 ? shader : throw shader.Wrong(1, "a shader has a name and passes: @shader NAME, @pass");
    }

    public Shader Make()
    {
        // Long enough for the highest number. With passes 0 and 3 there are four, and the gaps 1
        // and 2 are filled with the first pass there is. If two passes claim a number, the later
        // one wins.
        var drawn = new ShaderPass[passes.Max(static pass => pass.Numbers.Max()) + 1];
        foreach (var (numbers, options, code) in passes)
        {
            Array.ForEach(numbers, number => drawn[number] = MakePass(options, code));
        }
        return new Shader(Names[0], [.. drawn.Select(pass => pass ?? drawn.First(static p => p is not null))]) { Queue = queue, Defaults = defaults };
    }

    private void Take(int at, string line, string code)
    {
        var words = line.Split(' ', 2, StringSplitOptions.TrimEntries);
        var rest = words.ElementAtOrDefault(1) ?? "";
        switch (words[0])
        {
            case "@shader" or "@also":
                Names.Add(rest);
                break;
            case "@on":
                TakePiece(at, rest);
                break;
            case "@set":
                Array.ForEach(rest.Split(' ', StringSplitOptions.RemoveEmptyEntries), value => SetDefault(at, value));
                break;
            case "@pass":
                TakePass(rest, code);
                // The code of a pass stays its own. Code below any other line joins the shared
                // code, and even if it stands behind a pass, that pass gets it too.
                return;
            default:
                throw Wrong(at, $"expected @shader, @also, @on, @set or @pass, not '{line}'");
        }
        shared += code;
    }

    private void TakePiece(int at, string name)
    {
        var piece = Pieces + name + ".glsl";
        if (!folder.Has(piece))
        {
            throw Wrong(at, $"there is no piece '{name}'");
        }
        var parts = string.Join('\n', folder.ReadLines(piece)).Split("@fragment");
        (vertex, shared) = (parts[0].Replace("@vertex", ""), shared + parts[1] + "\n");
    }

    /// <summary>Numbers say where others expect the pass; without any it comes next.</summary>
    private void TakePass(string rest, string code)
    {
        var numbers = rest.Split(' ').Where(static word => int.TryParse(word, out _)).Select(int.Parse).ToArray();
        passes.Add((numbers.Length > 0 ? numbers : [passes.Count], rest, code));
    }

    private void SetDefault(int at, string value)
    {
        if (value.Split('=') is not [var name, var text])
        {
            throw Wrong(at, $"expected NAME=VALUE, not '{value}'");
        }
        // The queue is no value of the shader's code, so it goes to its own field and not into the
        // defaults.
        if (name == "queue")
        {
            queue = int.Parse(text, CultureInfo.InvariantCulture);
            return;
        }
        var numbers = Array.ConvertAll(text.Split(','), number => float.TryParse(number, CultureInfo.InvariantCulture, out var found)
            ? found
            : throw Wrong(at, $"'{number}' is no number"));
        // Fills up with zeros or cuts off: 1,0.5 becomes (1, 0.5, 0, 0), and a fifth number is
        // dropped.
        Array.Resize(ref numbers, 4);
        defaults[name] = new Vector4(numbers);
    }

    /// <summary>
    /// Options are looked for anywhere in the text, and alpha goes before additive. Solid tests and
    /// writes depth, behind only tests it, and a pass with neither is drawn over whatever is there.
    /// Both sides are drawn unless it is closed.
    /// </summary>
    private ShaderPass MakePass(string options, string code) => new(vertex, shared + code)
    {
        Blend = options.Contains("alpha") ? BlendMode.Alpha : options.Contains("additive") ? BlendMode.Additive : BlendMode.Opaque,
        Cull = options.Contains("closed") ? CullMode.Back : CullMode.None,
        TestsDepth = options.Contains("solid") || options.Contains("behind"),
        WritesDepth = options.Contains("solid"),
    };

    private MistakeException Wrong(int line, string text) => new(file, line, text);
}
