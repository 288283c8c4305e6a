// What each of these cards does stands in the effect that they share.
namespace VeskaTcg.Engine.Cards.qSD20
{
    public sealed class qSD20_001 : RevealedPreReleaseEffect;
    public sealed class qSD20_002 : RevealedPreReleaseEffect;
    public sealed class qSD20_005 : RevealedPreReleaseEffect;
    public sealed class qSD20_008 : RevealedPreReleaseEffect;
    public sealed class qSD20_009 : RevealedPreReleaseEffect;
    public sealed class qSD20_012 : RevealedPreReleaseEffect;
    public sealed class qSD20_013 : RevealedPreReleaseEffect;
}

namespace VeskaTcg.Engine.Cards
{
    public sealed class Revealed_qSD20_003 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD20_004 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD20_006 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD20_007 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD20_010 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD20_011 : RevealedPreReleaseEffect;
    public sealed class Revealed_qSD20_014 : RevealedPreReleaseEffect;
}
