"""What lies about on the map, with its height in pixels: things that people have lost, and junk with charm."""

ITEMS = {
    'honey-pot': 116, 'basket': 108, 'teddy-bear': 116,
    'backpack': 118, 'axe': 112, 'guitar': 128,
    'ice-skate': 104, 'scarf': 108, 'telescope': 118,
}  # fmt: skip
JUNK = {
    'hiking-boot': 96, 'canned-food': 92, 'rolled-up-newspaper': 88, 'light-bulb': 92, 'floppy-disk': 84, 'closed-umbrella': 116,
    'socks': 92, 'telephone': 88, 'videocassette': 76, 'bone': 76, 'teapot': 88, 'yo-yo': 80,
}  # fmt: skip
