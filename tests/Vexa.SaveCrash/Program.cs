// A process that saves until somebody kills it, and says which state it knows to be on the disk. After a minute nobody will any more.
//   Vexa.SaveCrash writes|steps FOLDER FIRST-VERSION
//   Vexa.SaveCrash lessons FOLDER
const int Keys = 12;
const int NumbersPerKey = 20_000;
long end = Environment.TickCount64 + 60_000;
if (args[0] == "lessons")
{
    await Lessons.Take(args[1], end);
    return;
}

using IDisposable entered = new GameWorld(args[1], seed: 1).Enter();
DataSaver saver = new();
saver.Init();
saver.SetCurrentGameId("crash");
for (int version = int.Parse(args[2]); Environment.TickCount64 < end; version++)
{
    using ISaveTransaction? step = args[0] == "steps" ? saver.BeginTransaction() : null;
    List<int> state = [.. Enumerable.Repeat(version, NumbersPerKey)];
    for (int key = 0; key < Keys; key++)
    {
        saver.Save("KEY_" + key, state, true);
    }

    // One key belongs to every other version only.
    saver.Save("EVEN", version % 2 == 0 ? state : null, true);
    saver.Save(DataContainer.PrefsPlayerGlobal, new GlobalPlayerProfile { SavesCreated = version }, false);
    step?.Commit();
    SaveManager.Flush();
    Console.WriteLine(version);
}
