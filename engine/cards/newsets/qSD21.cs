// What each of these cards does stands in the effect that they share.
namespace VeskaTcg.Engine.Cards.qSD21
{
    public sealed class qSD21_001 : RevealedPreReleaseEffect;
    public sealed class qSD21_004 : RevealedPreReleaseEffect;
    public sealed class qSD21_006 : RevealedPreReleaseEffect;
}

namespace VeskaTcg.Engine.Cards
{
    public sealed class Revealed_qSD21_002 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD21_003 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD21_005 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD21_007 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD21_008 : RevealedPreReleaseEffect;
}
