/*
 * Parses lines of markup into a tree of elements. Parse measures the indentation and decides below
 * which element a line belongs, while a LineReader takes the line itself apart into kind, words,
 * values and text. The first mistake ends the whole file with a MistakeException, so a caller gets
 * either all roots or none.
 */
using System.Text;

namespace ContentBuilder;

/// <summary>
/// Reads markup: one element a line, children indented by two blanks, "#" before a blank starts a remark.
/// In a quoted text \n is a line break, \" a quote and \\ a backslash.
/// </summary>
public static class MarkupReader
{
    private const int Step = 2;

    public static List<Element> Read(SourceFolder folder, string file) => Parse(file, folder.ReadLines(file));

    public static List<Element> Parse(string file, IReadOnlyList<string> lines)
    {
        var roots = new List<Element>();
        // The way from a root down to the last element read: open[0] is the root and open[n] lies
        // at depth n. Its count is therefore the deepest level that the next line may have.
        var open = new List<Element>();
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i].AsSpan().TrimEnd();
            var content = line.TrimStart(' ');
            // Checked before the indentation, so blank lines and remarks may stand at any column
            // and do not close a level.
            if (content.IsEmpty || IsRemark(content))
            {
                continue;
            }
            var depth = (line.Length - content.Length) / Step;
            // Only blanks were trimmed, so a tab in the indentation shows up as the first
            // character here.
            if ((line.Length - content.Length) % Step != 0 || depth > open.Count || content[0] == '\t')
            {
                throw new MistakeException(file, i + 1, $"indent by {Step} blanks for each level, at most one level deeper than the line before");
            }
            var element = new LineReader(file, i + 1, content.ToString()).Read();
            // Closes the elements as deep as this one or deeper. After a line at depth 2 three are
            // open; a line at depth 1 leaves only the root, and the element goes below it.
            open.RemoveRange(depth, open.Count - depth);
            (depth == 0 ? roots : open[depth - 1].Children).Add(element);
            open.Add(element);
        }
        return roots;
    }

    /// <summary>
    /// The blank behind it matters: a colour such as #f2cf7d is no remark. The content must not be
    /// empty.
    /// </summary>
    private static bool IsRemark(ReadOnlySpan<char> content) => content[0] == '#' && (content.Length == 1 || content[1] == ' ');

    private sealed class LineReader(string file, int line, string content)
    {
        /// <summary>
        /// Index of the next character that is still to be read; all methods below move it on.
        /// </summary>
        private int at;

        public Element Read()
        {
            var kind = Token();
            var words = new List<string>();
            var values = new Dictionary<string, string>();
            string? text = null;
            while (SkipBlanks())
            {
                // Looked for only where a token would begin, so a "#" inside a word or a quoted
                // text stays part of it.
                if (IsRemark(content.AsSpan(at)))
                {
                    break;
                }
                if (content[at] == '"')
                {
                    text = Quoted();
                    continue;
                }
                var token = Token();
                var sign = token.IndexOf('=');
                if (sign < 0)
                {
                    words.Add(token);
                    continue;
                }
                // Token stops at a quote, so for name="a b" it returns "name=" and leaves the
                // position on the quote. The first sign splits: a=b=c has the value "b=c". With
                // nothing behind the sign the value is empty.
                var value = sign == token.Length - 1 && at < content.Length && content[at] == '"' ? Quoted() : token[(sign + 1)..];
                if (!values.TryAdd(token[..sign], value))
                {
                    throw new MistakeException(file, line, $"{token[..sign]} stands here twice");
                }
            }
            return new Element(file, line, kind) { Words = words, Values = values, Text = text };
        }

        private bool SkipBlanks()
        {
            while (at < content.Length && content[at] == ' ')
            {
                at++;
            }
            return at < content.Length;
        }

        /// <summary>
        /// Returns an empty text when it already stands on a quote. The loop in Read calls it only
        /// on other characters, so each round moves forward.
        /// </summary>
        private string Token()
        {
            var start = at;
            while (at < content.Length && content[at] is not (' ' or '"'))
            {
                at++;
            }
            return content[start..at];
        }

        /// <summary>
        /// Begins on the opening quote and ends behind the closing one.
        /// </summary>
        private string Quoted()
        {
            var text = new StringBuilder();
            for (at++; at < content.Length && content[at] != '"'; at++)
            {
                if (content[at] != '\\')
                {
                    text.Append(content[at]);
                    continue;
                }
                // Steps onto the character after the backslash, and the loop then steps past it.
                // So an escaped quote never reaches the loop's condition and does not end the
                // text.
                text.Append(++at < content.Length && content[at] is 'n' or '"' or '\\'
                    ? content[at] == 'n' ? '\n' : content[at]
                    : throw new MistakeException(file, line, "after a backslash comes n, a quote or another backslash"));
            }
            if (at == content.Length)
            {
                throw new MistakeException(file, line, "the closing quote is missing");
            }
            at++;
            return text.ToString();
        }
    }
}
