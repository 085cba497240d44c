#include "media/checkout.h"

namespace checkout {
std::filesystem::path texts() { return TEXTS; }
std::filesystem::path packs() { return PACKS; }
std::filesystem::path drawings() { return DRAWINGS; }
std::filesystem::path sounds() { return SOUNDS; }
}  // namespace checkout
