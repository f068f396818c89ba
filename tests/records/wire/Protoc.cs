/*
 * Runs protoc as a child process to turn text into bytes by a given schema. The path of the
 * program comes from the metadata of the assembly, and where that has none, the Theory attribute
 * here skips its tests, so Encode is never reached from them. The schema goes through a temporary
 * folder, the text and the bytes through pipes.
 */
using System.Diagnostics;
using System.Reflection;
using System.Text;

namespace Records.Tests;

/// <summary>Another implementation of the wire format, there only where the project is built with -p:Protoc=true.</summary>
public static class Protoc
{
    private static readonly string Program = typeof(Protoc).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().FirstOrDefault(data => data.Key == "Protoc")?.Value;

    /// <summary>The message "All" of the schema, read from its text form.</summary>
    public static byte[] Encode(string schema, string text)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            File.WriteAllText(Path.Combine(folder.FullName, "all.proto"), schema);
            using var process = Process.Start(new ProcessStartInfo(Program, ["-I" + folder.FullName, "--encode=All", "all.proto"])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                StandardInputEncoding = new UTF8Encoding(false),
            });
            // Written on a task of its own while the output is read below: if one side waited for
            // the other, a full pipe could block both processes. Disposing the input tells protoc
            // that the text has ended.
            var writing = Task.Run(() =>
            {
                using var input = process.StandardInput;
                input.Write(text);
            });
            var output = new MemoryStream();
            process.StandardOutput.BaseStream.CopyTo(output);
            process.WaitForExit();
            writing.Wait();
            return output.ToArray();
        }
        finally
        {
            folder.Delete(true);
        }
    }

    public sealed class TheoryAttribute : Xunit.TheoryAttribute
    {
        public TheoryAttribute() => Skip = Program is null ? "built without protoc" : null;
    }
}
