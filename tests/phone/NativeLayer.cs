/*
 * Answers the client's calls into the native layer by method name. A request to restart only
 * raises a flag, which Program's loop polls after each step. File requests read from disk, and
 * every other name gets null.
 */
using System.Text;
using Engine;
using Game;

namespace Phone;

/// <summary>What the native layer of a phone answers the client. Installed files go before packaged ones.</summary>
internal sealed class NativeLayer : INativeObject
{
    /// <summary>The client wants to be started again.</summary>
    public bool IsRestarting { get; private set; }

    public object? Call(string method, params object?[] args)
    {
        switch (method)
        {
            case "restart":
                IsRestarting = true;
                return null;
            case "getFileData":
                var installed = Path.Combine(Application.PersistentDataPath, (string)args[0]!);
                // getFileData gives text where getFromAssets gives bytes. A file in neither place
                // becomes an empty string, since ReadPackaged returns an empty array for it.
                return File.Exists(installed) ? File.ReadAllText(installed) : Encoding.UTF8.GetString(ReadPackaged((string)args[0]!));
            case "getFromAssets":
                return ReadPackaged((string)args[0]!);
            default:
                return null;
        }
    }

    public object? CallStatic(string method, params object?[] args) => null;

    public object? Get(string field) => null;

    private static byte[] ReadPackaged(string file)
    {
        var path = Path.Combine(Application.PackagedDataPath, file);
        return File.Exists(path) ? File.ReadAllBytes(path) : [];
    }
}
