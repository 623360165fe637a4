namespace Vexa.Desktop.Framework;

/// <summary>What one screen hands to another: to the one it opens, or, as a result, to the one below.</summary>
public interface INavigationArgs;
