import Larkspire

KitSetMember {}
