namespace Vexa.Desktop.Framework;

/// <summary>The main menu's dialog about terms and privacy.</summary>
public class PrivacyPopup : GamePopup;
