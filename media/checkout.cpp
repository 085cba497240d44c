/*
 * Returns TEXTS and PACKS, which must be defined when this file is compiled, as paths.
 */
#include "media/checkout.h"

namespace checkout {
std::filesystem::path texts() { return TEXTS; }
std::filesystem::path packs() { return PACKS; }
}  // namespace checkout
