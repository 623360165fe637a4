using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

public partial class Components : UserControl
{
    public Components() => InitializeComponent();
}
