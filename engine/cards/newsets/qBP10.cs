// What each of these cards does stands in the effect that they share.
namespace VeskaTcg.Engine.Cards.qBP10
{
    public sealed class qBP10_003 : RevealedPreReleaseEffect;
    public sealed class qBP10_006 : RevealedPreReleaseEffect;
    public sealed class qBP10_007 : RevealedPreReleaseEffect;
}

namespace VeskaTcg.Engine.Cards
{
    public sealed class Revealed_qBP10_001 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_004 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_005 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_018 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_021 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_024 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_029 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_030 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_032 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_035 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_037 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_050 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_053 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_060 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_061 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_075 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_080 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_087 : RevealedPreReleaseEffect;
    public sealed class Revealed_qBP10_095 : RevealedPreReleaseEffect;
}
