using System.Text;

namespace Game;

/// <summary>Appends lines to a text file and flushes each at once, so that nothing is lost when the program dies.</summary>
public class LogFileWriter
{
    // One for all writers: their lines never mix, and none closes while another writes.
    private static readonly Lock theLock = new();

    private StreamWriter? sw;

    /// <summary>Opens the file and creates its folder. A file that can't be opened is an error in the log, and later lines are ignored.</summary>
    public void Init(string file, FileMode fileMode = FileMode.Create)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            sw = new StreamWriter(new FileStream(file, fileMode, FileAccess.Write, FileShare.ReadWrite), new UTF8Encoding(false));
        }
        catch (Exception e)
        {
            Log.Error(e.Message);
        }
    }

    public void WriteLog(string msg)
    {
        lock (theLock)
        {
            try
            {
                sw?.WriteLine(msg);
                sw?.Flush();
            }
            catch (Exception e)
            {
                Log.Error(e.Message);
            }
        }
    }

    public void Release()
    {
        lock (theLock)
        {
            sw?.Dispose();
            sw = null;
        }
    }
}

/// <summary>One file a day, emptied by whoever opens it next.</summary>
public class ClientLogFileWriter : LogFileWriter
{
    private const string logFileName = "log_{0}.txt";

    private static string logDirectoryName => Application.PersistentDataPath + "/log/";

    public ClientLogFileWriter()
    {
        Init(logDirectoryName + string.Format(logFileName, DateTime.Now.ToString("yyyyMMdd")));
    }
}
