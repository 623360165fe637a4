/*
 * Carries a visit number, a reference or only the online flag; without a number VisitId stays -1,
 * and without a reference ReferenceId is null.
 */
namespace Vexa.Desktop.Framework;

/// <summary>The help, opened at one page.</summary>
public sealed class HelpArgs : INavigationArgs
{
    public HelpArgs(int visitId) => VisitId = visitId;

    public HelpArgs(bool isMpHelp) => IsMpHelp = isMpHelp;

    public HelpArgs(string referenceId, bool isMpHelp = false) => (ReferenceId, IsMpHelp) = (referenceId, isMpHelp);

    public int VisitId { get; } = -1;

    public string? ReferenceId { get; }

    public bool IsMpHelp { get; }
}
