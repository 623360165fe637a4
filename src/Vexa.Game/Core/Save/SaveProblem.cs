namespace Vexa.Game.Core;

/// <summary>Something that happened to a save file and that the user has to be told.</summary>
/// <param name="Kind">What happened.</param>
/// <param name="FilePath">The file it happened to.</param>
/// <param name="Message">The same in one plain sentence, which names the file.</param>
public sealed record SaveProblem(SaveProblem.ProblemKind Kind, string FilePath, string Message)
{
    public enum ProblemKind
    {
        /// <summary>The file could not be written. Its content waits in memory and is written as soon as that works again.</summary>
        NotWritten,

        /// <summary>The folder of all saves has disappeared. Until it is back, nothing is read or written.</summary>
        FolderGone,

        /// <summary>The file was damaged or missing; an earlier version has taken its place.</summary>
        PreviousVersionUsed,

        /// <summary>So much of a career was damaged that all of it has come back from its safety copy.</summary>
        CopyUsed,

        /// <summary>The file was damaged, and there was no usable version before it.</summary>
        Lost,
    }
}
